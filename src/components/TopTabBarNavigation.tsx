import { Spacer, SpacerSize, Tab, TabList, Tabs, TesseraColor } from '@/design/app';

import { CustomSection } from './layout/CustomSection';
import { openTab, optionsOf } from './tabBar/navigatorTabs';
import type { NavigatorTabs, TabRoute } from './tabBar/navigatorTabs';

interface TopTabBarNavigationProps extends NavigatorTabs {
  whiteColor?: boolean;
}

/** The bar of a top-tab navigator: `tabBar={(props) => <TopTabBarNavigation {...props} />}`. */
export function TopTabBarNavigation({ whiteColor, ...navigator }: TopTabBarNavigationProps) {
  const { routes, index: activeIndex } = navigator.state;

  const labelOf = (route: TabRoute) => {
    const { tabBarLabel, title = route.name } = optionsOf(navigator, route);
    return typeof tabBarLabel === 'string' ? tabBarLabel : title;
  };

  return (
    <CustomSection
      backgroundColor={whiteColor ? TesseraColor.BACKGROUND : TesseraColor.NEUTRAL_FADE}
      paddingless={['TOP', 'BOTTOM']}
    >
      <Spacer size={SpacerSize.TWO} />
      <Tabs>
        <TabList>
          {routes.map((route, index) => (
            <Tab
              key={route.key}
              label={labelOf(route)}
              active={index === activeIndex}
              onClick={() => openTab(navigator, route)}
            />
          ))}
        </TabList>
      </Tabs>
      <Spacer size={SpacerSize.ONE} />
    </CustomSection>
  );
}
