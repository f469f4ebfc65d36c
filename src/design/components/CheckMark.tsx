import { StyleSheet, View } from 'react-native';

import { IconName } from '../icons/iconNames';
import { getColorStyle } from '../theme';
import { Icon } from './Icon';
import type { MarkProps } from './RadioMark';

/** The square mark of a choice of its own; it is drawn only, its control takes the presses. */
export function CheckMark({ checked, disabled, idle = 'GREY60', style }: MarkProps) {
  const color = getColorStyle(disabled ? 'DISABLED' : checked ? 'MAIN' : idle);
  return (
    <View style={[styles.square, { borderColor: color }, checked && { backgroundColor: color }, style]}>
      {checked && <Icon name={IconName.CHECK} size="smaller" color="BACKGROUND" />}
    </View>
  );
}

const styles = StyleSheet.create({
  square: {
    width: 19,
    height: 19,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 4,
  },
});
