import { StyleSheet, View, type ViewProps } from 'react-native';

import { appFieldLook, type FieldLook } from '../helpers/fieldLook';
import { fill } from '../helpers/fill';
import { getColorStyle, type ColorToken } from '../theme';

interface FieldFrameProps extends ViewProps {
  /** The colour of the frame, while it has one of its own. */
  color?: ColorToken;
  focused: boolean;
  disabled?: boolean;
  look?: FieldLook;
}

/** The frame around a field; it is thicker while the field has the focus. */
export function FieldFrame({
  color,
  focused,
  disabled,
  look = appFieldLook,
  style,
  ...rest
}: FieldFrameProps) {
  const border = { borderColor: getColorStyle(color ?? (focused ? look.focus : look.idle)) };
  return (
    <View
      style={[
        styles.frame,
        focused && styles.focused,
        fill(disabled ? look.disabledFill : 'BACKGROUND'),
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
