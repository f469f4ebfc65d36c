import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { getColorStyle } from '@/design/app';
import { createTabs } from '@/navigation/createTabs';
import { screenLayout } from '@/navigation/routes';
import { TabbedScreen } from '@/screenHelpers/screen/useIsThere';

import type { NavigatorTabs } from '../tabBar/navigatorTabs';
import { TopTabBarNavigation } from '../TopTabBarNavigation';
import { ScreenHeader } from './ScreenHeader';

const Tab = createTabs();

interface TopTabsProps {
  title: string;
  backTestID?: string;
  background?: 'white' | 'grey';
  /** Each is a `Screen` without a header. */
  tabs: { name: string; title: string; screen: ReactNode }[];
}

/** A header, and screens side by side below it. */
export function TopTabs({ title, backTestID, background = 'white', tabs }: TopTabsProps) {
  const renderTabBar = (props: NavigatorTabs) => (
    <TopTabBarNavigation whiteColor={background === 'white'} {...props} />
  );
  const screen = useContext(NavigationContext);
  return (
    <View style={styles[background]}>
      <ScreenHeader title={title} backTestID={backTestID} />
      <Tab.Navigator
        backBehavior="none"
        screenLayout={screenLayout}
        screenOptions={{ headerShown: false, tabBarPosition: 'top' }}
        tabBar={renderTabBar}
      >
        {tabs.map((tab) => (
          <Tab.Screen key={tab.name} name={tab.name} options={{ title: tab.title }}>
            {() => <TabbedScreen value={screen}>{tab.screen}</TabbedScreen>}
          </Tab.Screen>
        ))}
      </Tab.Navigator>
    </View>
  );
}

const styles = StyleSheet.create({
  white: { flex: 1, backgroundColor: getColorStyle('BACKGROUND') },
  grey: { flex: 1, backgroundColor: getColorStyle('NEUTRAL_FADE') },
});
