/*
 * Turns a variant and the disabled and loading states into a `ButtonLook`, then leaves layout,
 * presses and speech to `ButtonBase`. The two states are read from `props` but stay in it, since
 * the base needs them too.
 */
import { StyleSheet } from 'react-native';

import { fill } from '../helpers/fill';
import { members } from '../members';
import { getColorStyle, type ColorToken } from '../theme';
import { ButtonBase, type ButtonBaseProps, type ButtonLook } from './ButtonBase';

export const ButtonVariant = members('PRIMARY', 'SECONDARY', 'CONVERSION', 'GHOST');
export type ButtonVariant = keyof typeof ButtonVariant;

/**
 * "PRIMARY" and no variant are absent on purpose: both fall back to "MAIN", and differ by the
 * border.
 */
const backgrounds = new Map<ButtonVariant | undefined, ColorToken>([
  ['SECONDARY', 'MAIN_FADE'],
  ['CONVERSION', 'ACCENT'],
  ['GHOST', 'BACKGROUND'],
]);

export interface ButtonProps extends ButtonBaseProps {
  variant?: ButtonVariant;
}

export function Button({ variant, ...props }: ButtonProps) {
  const { disabled, loading } = props;
  const busy = loading === true || loading === 'LOADING';
  const onLight = variant === 'SECONDARY' || variant === 'GHOST';
  // Disabled wins over busy, and busy over the variant: "CONVERSION" is "ACCENT" at rest or when
  // "LOADED", "NEUTRAL" while loading, and "NEUTRAL_FADE" once disabled.
  const background = busy ? 'NEUTRAL' : (backgrounds.get(variant) ?? 'MAIN');
  const color = disabled ? 'NEUTRAL_FADE' : background;
  const look: ButtonLook = {
    box: [
      fill(color),
      variant === 'PRIMARY' && [styles.primary, { borderColor: getColorStyle(color) }],
      disabled && styles.disabled,
    ],
    front: disabled ? 'DISABLED' : onLight ? 'MAIN' : 'BACKGROUND',
    spinner: disabled ? 'DISABLED' : 'BACKGROUND',
    typo: ['has-text-centered', 'has-text-weight-semibold'],
  };
  return <ButtonBase look={look} {...props} />;
}

Button.displayName = 'Button';

/**
 * 13 of padding and 2 of border add up to the 15 of padding in `ButtonBase`; change them together.
 */
const styles = StyleSheet.create({
  // The border makes it as high as the button under it.
  primary: { padding: 13, borderWidth: 2 },
  // It has the grey of most screens, on which it would be a bare word. An outline takes no room.
  disabled: {
    outlineStyle: 'solid',
    outlineWidth: 1,
    outlineOffset: -1,
    outlineColor: getColorStyle('STROKE'),
  },
});
