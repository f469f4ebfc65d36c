import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { ScreenHeader } from '@/components/screen/ScreenHeader';
import type { NavigatorTabs } from '@/components/tabBar/navigatorTabs';
import { TopTabBarNavigation } from '@/components/TopTabBarNavigation';
import { getColorStyle } from '@/design/app';
import { createTabs } from '@/navigation/createTabs';
import { screenLayout } from '@/navigation/routes';

const Tab = createTabs();

const renderTabBar = (props: NavigatorTabs) => <TopTabBarNavigation whiteColor {...props} />;

interface TopTabsProps {
  title: string;
  /** Each is a `Screen` without a header. */
  tabs: { name: string; title: string; screen: ComponentType }[];
}

export const TopTabs = ({ title, tabs }: TopTabsProps) => (
  <View style={styles.whole}>
    <ScreenHeader title={title} />
    <Tab.Navigator
      backBehavior="none"
      screenLayout={screenLayout}
      screenOptions={{ headerShown: false, tabBarPosition: 'top' }}
      tabBar={renderTabBar}
    >
      {tabs.map((tab) => (
        <Tab.Screen key={tab.name} name={tab.name} component={tab.screen} options={{ title: tab.title }} />
      ))}
    </Tab.Navigator>
  </View>
);

const styles = StyleSheet.create({ whole: { flex: 1, backgroundColor: getColorStyle('BACKGROUND') } });
