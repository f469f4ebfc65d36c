import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { getColorStyle, type ColorToken } from '../theme';

export interface MarkProps {
  checked?: boolean;
  disabled?: boolean;
  /** The colour of its edge while it is neither checked nor disabled. */
  idle?: ColorToken;
  /** An edition's look, over its own. */
  style?: StyleProp<ViewStyle>;
}

interface RadioMarkProps extends MarkProps {
  dotStyle?: StyleProp<ViewStyle>;
}

/** The round mark of a choice among several; it is drawn only, its control takes the presses. */
export function RadioMark({ checked, disabled, idle = 'GREY60', style, dotStyle }: RadioMarkProps) {
  const color = getColorStyle(disabled ? 'DISABLED' : checked ? 'MAIN' : idle);
  return (
    <View style={[styles.ring, { borderColor: color }, style]}>
      {checked && <View style={[styles.disc, { backgroundColor: color }, dotStyle]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  ring: {
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 9,
  },
  disc: { width: 12, height: 12, borderRadius: 6 },
});
