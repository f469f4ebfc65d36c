import { StyleSheet } from 'react-native';

import { ButtonBase, type ButtonBaseProps, type ButtonLook } from '../../components/ButtonBase';
import { fill } from '../../helpers/fill';
import { readable } from '../../helpers/readable';
import { members } from '../../members';
import { getColorStyle, type ColorToken } from '../../theme';
import { getAlertStyle, type AlertState } from './alerts';

/** Only the last three have a look of their own; the others are drawn as PRIMARY. */
export const ButtonColor = members(
  'SUCCESS',
  'DANGER',
  'INFO',
  'WARNING',
  'PRIMARY',
  'SECONDARY',
  'TERTIARY',
);
export type ButtonColor = keyof typeof ButtonColor;

/** What the design system's web pages make of a button; a phone has one kind. */
export const ButtonMarkup = { BUTTON: 'button', INPUT: 'input', A: 'a' } as const;
export const ButtonType = { BUTTON: 'button', RESET: 'reset', SUBMIT: 'submit' } as const;

interface ButtonProps extends ButtonBaseProps {
  variant?: ButtonColor;
  /** A colour of its own, whatever the variant. */
  alert?: AlertState;
  /** It stands on a dark background. */
  inverted?: boolean;
  small?: boolean;
  /** Screens rely on a button that answers while it is loading. Where it does not, it also looks so. */
  pressWhileLoading?: boolean;
}

export function Button({ variant, alert, inverted, small, pressWhileLoading = true, ...props }: ButtonProps) {
  const { disabled, loading } = props;
  const busy = loading === true || loading === 'LOADING';
  const refusing = !!loading && !pressWhileLoading;
  const outlined = variant === 'TERTIARY' && !alert;
  const strong: ColorToken =
    alert && getAlertStyle(alert)
      ? readable(alert)
      : variant === 'SECONDARY' || variant === 'TERTIARY'
        ? 'SECONDARY'
        : 'PRIMARY';
  const background = (): ColorToken => {
    if (refusing) return 'GREY60';
    if (disabled) return variant === 'TERTIARY' ? 'WHITE' : 'GREY30';
    if (inverted) return 'WHITE';
    if (busy) return 'GREY60';
    return outlined ? 'WHITE' : strong;
  };
  const box = background();
  const front: ColorToken =
    box === 'GREY60' ? 'WHITE' : disabled ? 'GREY80' : inverted || outlined ? strong : 'WHITE';
  const look: ButtonLook = {
    box: [
      fill(box),
      outlined && [styles.outlined, { borderColor: getColorStyle(disabled ? 'GREY30' : 'SECONDARY30') }],
      small && styles.small,
    ],
    front,
    spinner: front,
    typo: ['has-text-centered', 'has-text-weight-semibold'],
  };
  return <ButtonBase look={look} pressWhileLoading={pressWhileLoading} {...props} />;
}

Button.displayName = 'Button';

const styles = StyleSheet.create({
  outlined: { padding: 13, borderWidth: 2 },
  small: { width: 150 },
});
