import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { observer } from 'mobx-react-lite';
import type { ComponentType } from 'react';

import { AboveTabsContext } from '@/components/layout/useBottomInset';
import { TabBar } from '@/components/tabBar/TabBar';
import { useStores } from '@/core/stores';
import type { Stores } from '@/core/stores';
import { useIsTarget } from '@/screenHelpers/screen/useIsTarget';

import { createTabs } from './createTabs';
import { Navigators } from './routeNames';
import type { RouteName } from './RouteParams';
import { screenLayout } from './routes';

/** One tab. A feature offers its own, and the application puts them in order. */
export interface TabRow {
  name: RouteName;
  label: (stores: Stores) => string;
  icon: string;
  screen: ComponentType;
  /** The tab exists only while this holds. Two rows may share a name, and so a tab, when never both hold. */
  when?: (stores: Stores) => boolean;
}

const Tabs = createTabs();
const drawBar = (props: BottomTabBarProps) => <TabBar {...props} />;

/** The tabs at the foot of the signed-in application. Each screen is there from its first opening on. */
export const TabNavigator = observer(function TabNavigator({ tabs }: { tabs: readonly TabRow[] }) {
  const stores = useStores();
  useIsTarget();
  return (
    <AboveTabsContext value>
      <Tabs.Navigator tabBar={drawBar} screenLayout={screenLayout} screenOptions={{ headerShown: false }}>
        {tabs
          .filter(({ when }) => when?.(stores) ?? true)
          .map(({ name, label, icon, screen }) => (
            // The bar takes the icon's name from the title.
            <Tabs.Screen
              key={name}
              name={name}
              component={screen}
              options={{ tabBarLabel: label(stores), title: icon }}
            />
          ))}
      </Tabs.Navigator>
    </AboveTabsContext>
  );
});

TabNavigator.displayName = Navigators.ROOT_TAB_NAVIGATOR;
