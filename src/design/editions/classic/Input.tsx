import { useState } from 'react';

import { Input as Shared, type InputProps as SharedProps } from '../../components/Input';
import { caretAfter } from '../../helpers/caret';
import { fieldStatus } from '../../helpers/fieldStatus';
import type { InputKeyboardType } from '../../helpers/inputEnums';
import { statusLooks } from '../../helpers/status';
import { useFollowed } from '../../helpers/useFollowed';
import type { ValidationRules } from '../../helpers/useGauge';
import { fieldLook } from './fieldLook';

export interface InputChange {
  inputName: string;
  inputValue: string;
  /** Where the caret stands. */
  inputSelectionStart: number;
}

type Replaced = 'onChange' | 'look' | 'validationRules' | 'securityGauge' | `iconName${string}`;

export interface InputProps extends Omit<SharedProps, Replaced> {
  /** A field that is left with a shorter text, or with one that misses the pattern, looks wrong. */
  minLength?: number;
  patternValidator?: RegExp | string;
  /** Shows the sign of the status, where the field has no icon at its end. */
  hasIcon?: boolean;
  /** They stand at the end of the field, and at its start. */
  customIcon?: string;
  customIconLeft?: string;
  /** What a password must hold; a gauge shows it. */
  dataVerifies?: ValidationRules;
  onChange?: (change: InputChange) => void;
}

const keyboards = new Map<string | undefined, InputKeyboardType>([
  ['number', 'numeric'],
  ['email', 'email-address'],
  ['date', 'numbers-and-punctuation'],
  ['datetime-local', 'numbers-and-punctuation'],
]);

export function Input({ minLength = 0, patternValidator, hasIcon, customIcon, ...props }: InputProps) {
  const { customIconLeft, dataVerifies, status, onChange, onBlur, ...rest } = props;
  const [typed, setTyped] = useFollowed(rest.defaultValue ?? '');
  const [left, setLeft] = useState(false);
  const text = rest.value ?? typed;
  const wrong = left && !!text && (text.length < minLength || !fits(text, patternValidator));
  // What the screen says of the text wins; "default" says nothing.
  const shown = fieldStatus(status) ? status : wrong ? 'error' : undefined;
  const state = fieldStatus(shown);
  return (
    <Shared
      keyboardType={keyboards.get(rest.type)}
      {...rest}
      look={fieldLook}
      status={shown}
      iconNameLeft={customIconLeft}
      iconNameEnd={customIcon ?? (hasIcon && state ? statusLooks[state].icon : '')}
      securityGauge={!!dataVerifies}
      validationRules={dataVerifies && rulesOf(dataVerifies)}
      onChange={({ inputName, inputValue }) => {
        setTyped(inputValue);
        setLeft(false);
        onChange?.({ inputName, inputValue, inputSelectionStart: caretAfter(text, inputValue) });
      }}
      onBlur={(event) => {
        setLeft(true);
        onBlur?.(event);
      }}
    />
  );
}

Input.displayName = 'Input';

function fits(text: string, pattern?: RegExp | string) {
  try {
    return !pattern || text.search(pattern) >= 0;
  } catch {
    // A text that is no pattern asks nothing.
    return true;
  }
}

/** In this line no length allows an empty password, and a length without bounds is no rule. */
function rulesOf({ length, specialChars, number, uppercase, lowercase }: ValidationRules): ValidationRules {
  const { min, max } = length ?? {};
  const bounds = min || max ? { min: min || 1, max: max || undefined } : undefined;
  return { length: bounds, specialChars, number, uppercase, lowercase };
}
