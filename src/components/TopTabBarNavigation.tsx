import { Spacer, SpacerSize, Tab, TabList, Tabs, TesseraColor } from '@/design/app';

import { CustomSection } from './CustomSection';

interface Route {
  key: string;
  name: string;
}

/** What a top-tab navigator hands its bar, as far as this one needs it. */
interface TopTabBarNavigationProps {
  whiteColor?: boolean;
  state: { index: number; routes: readonly Route[] };
  descriptors: Record<string, { options: { tabBarLabel?: unknown; title?: string } } | undefined>;
  navigation: {
    emit(event: { type: 'tabPress'; target: string; canPreventDefault: true }): {
      defaultPrevented: boolean;
    };
    navigate(name: string): void;
  };
}

/** The bar of a top-tab navigator: `tabBar={(props) => <TopTabBarNavigation {...props} />}`. */
export function TopTabBarNavigation({ whiteColor, state, ...navigator }: TopTabBarNavigationProps) {
  const { descriptors, navigation } = navigator;

  const labelOf = ({ key, name }: Route) => {
    const { tabBarLabel, title } = descriptors[key]?.options ?? {};
    return typeof tabBarLabel === 'string' ? tabBarLabel : (title ?? name);
  };

  function press({ key, name }: Route, isActive: boolean) {
    const event = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    if (!isActive && !event.defaultPrevented) navigation.navigate(name);
  }

  return (
    <CustomSection
      backgroundColor={whiteColor ? TesseraColor.BACKGROUND : TesseraColor.NEUTRAL_FADE}
      paddingless={['TOP', 'BOTTOM']}
    >
      <Spacer size={SpacerSize.TWO} />
      <Tabs>
        <TabList>
          {state.routes.map((route, index) => {
            const isActive = index === state.index;
            return (
              <Tab
                key={route.key}
                label={labelOf(route)}
                active={isActive}
                onClick={() => press(route, isActive)}
              />
            );
          })}
        </TabList>
      </Tabs>
      <Spacer size={SpacerSize.ONE} />
    </CustomSection>
  );
}
