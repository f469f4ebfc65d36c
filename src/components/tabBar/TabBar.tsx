import { observer } from 'mobx-react-lite';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ActionClic, TagCoType } from '@/core/tags/enums';
import { getColorStyle } from '@/design/theme';
import { BottomTapScreens } from '@/navigation/routeNames';
import { device } from '@/platform/device';
import { haptics } from '@/platform/haptics';
import { useKeyboardOpen } from '@/screenHelpers/screen/useKeyboardOpen';
import { useTags } from '@/screenHelpers/tags/useTags';

import { tabBarShadowStyle } from '../layout/sharedStyles';
import { openTab, optionsOf } from './navigatorTabs';
import type { NavigatorTabs, TabRoute } from './navigatorTabs';
import { TabElement } from './TabElement';
import { TabElementShadow } from './TabElementShadow';
import { barHeight, barOverlap } from './tabPlaces';

const page = { page: 'Homepage', parcours: 'Homepage', univers: 'Homepage' };

/** The bar at the foot of the signed-in application: `tabBar={(props) => <TabBar {...props} />}`. */
export const TabBar = observer(function TabBar(navigator: NavigatorTabs) {
  const { routes, index: focusedIndex } = navigator.state;
  const { bottom } = useSafeAreaInsets();
  const isIconShow = useWindowDimensions().fontScale < 2;
  const { sendTags } = useTags();
  // It would stand between the keyboard and the field that is written in.
  if (useKeyboardOpen()) return null;

  const labelOf = (route: TabRoute) => {
    const { tabBarLabel } = optionsOf(navigator, route);
    return typeof tabBarLabel === 'string' ? tabBarLabel : route.name;
  };

  function press(route: TabRoute) {
    if (device.os() === 'ios') haptics.tap();
    if (!openTab(navigator, route)) return;
    const isHelp = route.name === BottomTapScreens.ASSISTANCE_NAVIGATOR;
    const click = {
      actionclic: ActionClic.REDIRECTION,
      categorieclic: isHelp ? 'Tab_bar_assistance' : 'Tab_bar',
      nomclic: labelOf(route),
    };
    void sendTags(TagCoType.CLIC, click, page);
  }

  const row = [styles.row, { bottom }];
  return (
    <View testID="bottomNavigation" style={{ height: barHeight - barOverlap + bottom }}>
      <View style={[styles.surface, { height: barHeight + bottom }]}>
        <View style={row}>
          {routes.map(({ key }, index) => (
            <TabElementShadow key={key} isFocused={isIconShow && index === focusedIndex} />
          ))}
        </View>
        <View style={styles.background} />
        <View style={row}>
          {routes.map((route, index) => (
            <TabElement
              key={route.key}
              isFocused={index === focusedIndex}
              // The navigator has no option for a name of its own, and these tabs have no header to title.
              iconName={optionsOf(navigator, route).title}
              label={labelOf(route)}
              isIconShow={isIconShow}
              onPress={() => press(route)}
            />
          ))}
        </View>
      </View>
    </View>
  );
});

TabBar.displayName = 'TabBar';

const corners = { borderTopLeftRadius: 16, borderTopRightRadius: 16 };

const styles = StyleSheet.create({
  surface: { ...tabBarShadowStyle, ...corners, marginTop: -barOverlap },
  background: { ...StyleSheet.absoluteFill, ...corners, backgroundColor: getColorStyle('BACKGROUND') },
  row: { position: 'absolute', left: 0, right: 0, height: barHeight, flexDirection: 'row' },
});
