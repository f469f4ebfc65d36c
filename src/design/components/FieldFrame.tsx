import { StyleSheet, View, type ViewProps } from 'react-native';

import { fill } from '../helpers/fill';
import { getColorStyle, type ColorToken } from '../theme';

interface FieldFrameProps extends ViewProps {
  /** The colour of the frame, while it has one of its own. */
  color?: ColorToken;
  focused: boolean;
  disabled?: boolean;
}

/** The frame around a field; it is thicker while the field has the focus. */
export function FieldFrame({ color, focused, disabled, style, ...rest }: FieldFrameProps) {
  const border = { borderColor: getColorStyle(color ?? (focused ? 'MAIN' : 'NEUTRAL')) };
  return (
    <View
      style={[
        styles.frame,
        focused && styles.focused,
        fill(disabled ? 'DISABLED_FADE' : 'BACKGROUND'),
        border,
        style,
      ]}
      {...rest}
    />
  );
}

const styles = StyleSheet.create({
  // Border and padding are together always 2 wide, so that nothing moves with the focus.
  frame: { width: '100%', padding: 1, borderWidth: 1, borderRadius: 3 },
  focused: { padding: 0, borderWidth: 2 },
});
