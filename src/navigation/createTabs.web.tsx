import type {
  BottomTabNavigationEventMap,
  BottomTabNavigationOptions,
  BottomTabNavigatorProps,
  createBottomTabNavigator,
} from '@react-navigation/bottom-tabs';
import { createNavigatorFactory, TabRouter, useNavigationBuilder } from '@react-navigation/native';
import type {
  ParamListBase,
  TabActionHelpers,
  TabNavigationState,
  TabRouterOptions,
} from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

/**
 * The tabs of a browser. A tab is there from its first opening on, unseen while another one is on view. The
 * library's own ones bring a bar and headers that nobody would see here, four times what the signed-in shell is.
 */
function TabNavigator({ tabBar, ...props }: BottomTabNavigatorProps) {
  const { state, descriptors, navigation, render } = useNavigationBuilder<
    TabNavigationState<ParamListBase>,
    TabRouterOptions,
    TabActionHelpers<ParamListBase>,
    BottomTabNavigationOptions,
    BottomTabNavigationEventMap
  >(TabRouter, props);

  const shown = state.routes[state.index]?.key ?? '';
  const [opened, setOpened] = useState([shown]);
  if (!opened.includes(shown)) setOpened([...opened, shown]);

  const bar = tabBar?.({ state, descriptors, navigation, insets: noInsets });
  const isBarOnTop = descriptors[shown]?.options.tabBarPosition === 'top';

  return render(
    <View style={styles.whole}>
      {isBarOnTop && bar}
      <View style={styles.whole}>
        {state.routes
          .filter(({ key }) => key === shown || opened.includes(key))
          .map(({ key }) => (
            <View key={key} style={[StyleSheet.absoluteFill, key !== shown && styles.covered]}>
              {descriptors[key]?.render()}
            </View>
          ))}
      </View>
      {!isBarOnTop && bar}
    </View>,
  );
}

export const createTabs = createNavigatorFactory(TabNavigator) as typeof createBottomTabNavigator;

const noInsets = { top: 0, right: 0, bottom: 0, left: 0 };

const styles = StyleSheet.create({ whole: { flex: 1 }, covered: { display: 'none' } });
