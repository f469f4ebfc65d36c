import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { getColorStyle } from '../theme';

export type TipDirection = 'up' | 'down' | 'left' | 'right';

/** The triangle by which a dark bubble points at something. */
export const Tip = ({ points, style }: { points: TipDirection; style?: StyleProp<ViewStyle> }) => (
  <View testID={`tip-${points}`} style={[styles.tip, styles[points], style]} />
);

const color = getColorStyle('TERTIARY');
const upright = { borderLeftWidth: 10, borderRightWidth: 10 };
const lying = { borderTopWidth: 8, borderBottomWidth: 8 };

const styles = StyleSheet.create({
  tip: { borderColor: 'transparent' },
  up: { ...upright, borderBottomWidth: 10, borderBottomColor: color },
  down: { ...upright, borderTopWidth: 10, borderTopColor: color },
  left: { ...lying, borderRightWidth: 8, borderRightColor: color },
  right: { ...lying, borderLeftWidth: 8, borderLeftColor: color },
});
