import { Animated, View } from 'react-native';

import { tabBarShadowStyle } from '../layout/sharedStyles';
import { tabPlaces } from './tabPlaces';
import { useTabAnimation } from './useTabAnimation';

/** The disc behind a tab's icon. It stands behind the bar, so only what reaches over its edge is seen. */
export function TabElementShadow({ isFocused }: { isFocused: boolean }) {
  return (
    <View style={tabPlaces.tab}>
      <Animated.View style={[tabPlaces.disc, tabBarShadowStyle, useTabAnimation(isFocused, 8)]} />
    </View>
  );
}

TabElementShadow.displayName = 'TabElementShadow';
