/*
 * Presets the shared select to its dialog mode, in a frame 50 points high that greys when
 * disabled. `props` come last, so a `mode` or `frameStyle` among them replaces the one here.
 */
import { StyleSheet } from 'react-native';

import { Select, type SelectProps } from '../../components/Select';
import { getColorStyle } from '../../theme';

/** A higher field, whose options open in a dialog. */
export function DialogSelect(props: SelectProps) {
  return <Select mode="dialog" frameStyle={[styles.frame, props.disabled && styles.disabled]} {...props} />;
}

DialogSelect.displayName = 'Select';

const styles = StyleSheet.create({
  frame: { height: 50, borderColor: getColorStyle('GREY') },
  disabled: { borderColor: getColorStyle('GREY_LIGHT'), backgroundColor: getColorStyle('GREY_LIGHT') },
});
