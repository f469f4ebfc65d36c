import type { ReactNode, Ref } from 'react';
import {
  Pressable as NativePressable,
  type GestureResponderEvent,
  type PressableProps as NativePressableProps,
  type Role,
  type StyleProp,
  type View,
  type ViewStyle,
} from 'react-native';

import { pressByKeys } from '../helpers/keys';
import { TouchArea } from './TouchArea';

export interface PressableProps extends Omit<NativePressableProps, 'children' | 'style' | 'onPress'> {
  children?: ReactNode;
  onClick?: ((event: GestureResponderEvent) => void) | null;
  style?: StyleProp<ViewStyle>;
  /** The opacity while it is pressed; 1 shows nothing. */
  dim?: number;
  /** Added while it is pressed, in place of the opacity. */
  pressedStyle?: ViewStyle;
  /** How far presses count beyond the edges: `slopFor(20)` for something 20 high. */
  slop?: number;
  ref?: Ref<View>;
}

/** The keys that a browser leaves to us, by role; all others work by themselves. */
const ownKeys: Partial<Record<Role, string[]>> = {
  link: ['Enter'],
  checkbox: [' '],
  radio: [' '],
  switch: [' '],
  tab: [' '],
  option: [' '],
};

/** Everything that can be pressed stands on this. Give it a `role`, and `aria-*` states where it has any. */
export function Pressable({ children, onClick, style, pressedStyle, ...props }: PressableProps) {
  const { dim = 0.85, slop = 0, ...rest } = props;
  const { role = 'button', disabled } = rest;
  const pressedLook = pressedStyle ?? (dim < 1 && { opacity: dim });
  const keys = !disabled && ownKeys[role];
  return (
    <NativePressable
      role={role}
      onPress={onClick}
      hitSlop={slop || undefined}
      style={({ pressed }) => (pressed && pressedLook ? [style, pressedLook] : style)}
      {...(keys && pressByKeys(onClick, keys))}
      {...rest}
    >
      {slop > 0 && <TouchArea slop={slop} />}
      {children}
    </NativePressable>
  );
}
