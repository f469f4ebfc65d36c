import { StyleSheet } from 'react-native';

import type { ColorToken } from '../theme';
import { Icon } from './Icon';
import { Pressable, type PressableProps } from './Pressable';

interface FieldButtonProps extends PressableProps {
  icon: string;
  color: ColorToken;
  /** What a press does. */
  label: string;
}

/** In a browser, a press with the mouse would take the focus from the field that is being typed in. */
const keepFocusInField: object = {
  onMouseDown: (event: { preventDefault(): void }) => event.preventDefault(),
};

/** A button at the end of a field. */
export function FieldButton({ icon, color, label, ...rest }: FieldButtonProps) {
  return (
    <Pressable aria-label={label} slop={2} style={styles.button} {...keepFocusInField} {...rest}>
      <Icon name={icon} size="small" color={color} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { width: 44, height: '100%', alignItems: 'center', justifyContent: 'center' },
});
