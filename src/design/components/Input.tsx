import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useFollowed } from '../helpers/useFollowed';
import type { ValidationRules } from '../helpers/useGauge';
import { FieldCaption, type FieldCaptionProps } from './FieldCaption';
import { FieldHelp } from './FieldHelp';
import { InputBox, type InputBoxProps } from './InputBox';
import { InputGauge } from './InputGauge';

export interface InputChange {
  inputName: string;
  inputValue: string;
  inputSelectionStart: null;
}

export interface InputProps extends Omit<InputBoxProps, 'text' | 'change' | 'onChange'>, FieldCaptionProps {
  /** The text at first; a later change of it, or of the placeholder, replaces what was typed. */
  defaultValue?: string;
  /** Shown in place of what is typed, until the caller changes it. */
  value?: string;
  /** Stands under the field. */
  help?: ReactNode;
  /** Shows how strong a password is, by the validation rules. */
  securityGauge?: boolean;
  validationRules?: ValidationRules;
  onChange?: (change: InputChange) => void;
  testId?: string;
}

/** A field of one line. */
export function Input({ defaultValue = '', value, onChange, ...props }: InputProps) {
  const { label, sample, required, help, securityGauge, validationRules, testId, ...box } = props;
  const { placeholder, type, name = '', accessibilityLabel = label ?? placeholder } = box;
  const [typed, setTyped] = useTyped(defaultValue, placeholder);
  // Content from outside may hold a number.
  const text = String(value ?? typed);

  function change(inputValue: string) {
    setTyped(inputValue);
    onChange?.({ inputName: name, inputValue, inputSelectionStart: null });
  }

  const caption = type !== 'search' && text && placeholder ? {} : { label, sample, required };
  return (
    <View testID={testId ?? (placeholder || 'NotSpecified')} style={styles.full}>
      <FieldCaption {...caption} look={box.look} />
      <InputBox {...box} accessibilityLabel={accessibilityLabel} text={text} change={change} />
      <FieldHelp help={help} status={box.status} disabled={box.disabled} />
      {type === 'password' && securityGauge && (
        <InputGauge validationRules={validationRules} inputValue={text} />
      )}
    </View>
  );
}

Input.displayName = 'Input';

/** A field that gets another placeholder starts again. */
function useTyped(defaultValue: string, placeholder?: string) {
  const [typed, setTyped] = useFollowed(defaultValue);
  const [shown, setShown] = useState(placeholder);
  if (shown !== placeholder) {
    setShown(placeholder);
    setTyped(defaultValue);
  }
  return [typed, setTyped] as const;
}

const styles = StyleSheet.create({ full: { width: '100%' } });
