import { useState, type Ref } from 'react';
import {
  StyleSheet,
  TextInput,
  View,
  type GestureResponderEvent,
  type TextInputProps,
  type TextInputSubmitEditingEvent,
} from 'react-native';

import { useKeptCaret } from '../helpers/fieldCaret';
import type { FieldLook } from '../helpers/fieldLook';
import { fieldStatus } from '../helpers/fieldStatus';
import type { InputAutoCompleteType, InputStatus, InputType } from '../helpers/inputEnums';
import { typingSettings, type TypingSettings } from '../helpers/typingSettings';
import { useEmailCompletion } from '../helpers/useEmailCompletion';
import { useFocused } from '../helpers/useFocused';
import { useTextScale } from '../helpers/useTextScale';
import { IconName } from '../icons/iconNames';
import { fonts, getColorStyle, grayscale } from '../theme';
import { FieldFrame } from './FieldFrame';
import { FloatingLabel } from './FloatingLabel';
import { Icon } from './Icon';
import { InputEnd } from './InputEnd';
import { Text } from './Text';

interface InputIconPress {
  inputName: string;
  inputValue: string;
  /** The press itself, for the icon of a status. */
  target?: GestureResponderEvent;
}

type Native = Omit<TextInputProps, 'onChange' | 'value' | 'defaultValue' | keyof TypingSettings>;

export interface InputBoxProps extends Native, TypingSettings {
  text: string;
  /** Changes the text, and reports it. */
  change: (text: string) => void;
  /** Given back in every report. */
  name?: string;
  /** Rises above the text once something is typed. */
  placeholder?: string;
  type?: InputType;
  status?: InputStatus;
  disabled?: boolean;
  /** With a status, it stands on the right side as well. */
  iconNameLeft?: string;
  /** Stands on the right side with a status, where there is no left icon. */
  iconNameRight?: string;
  /** Stands on the right side whatever the status, in place of both. */
  iconNameEnd?: string;
  /** Hears of presses on the icon of a status, the eye of a password and the cross of a search. */
  onIconClick?: (press: InputIconPress) => void;
  onSubmit?: (event: TextInputSubmitEditingEvent) => void;
  autoCompleteType?: InputAutoCompleteType;
  /** The kind of the return key. */
  keyType?: TextInputProps['returnKeyType'];
  look?: FieldLook;
  ref?: Ref<TextInput>;
}

/** The frame of a field, and what stands in it. */
export function InputBox({ text, change, name = '', placeholder, type, status, ...props }: InputBoxProps) {
  const { disabled, iconNameLeft, iconNameRight, onIconClick, onSubmit, onFocus, onBlur, ...others } = props;
  const { autoCompleteType, keyType, iconNameEnd, look, ...settings } = others;
  const [focused, followFocus] = useFocused();
  const scale = useTextScale();
  const [readable, setReadable] = useState(false);
  const keptCaret = useKeptCaret(text);
  const email = useEmailCompletion({ active: focused && type === 'email', text, change, onSubmit });

  const state = fieldStatus(status);
  const isSearch = type === 'search';
  const startIcon = isSearch ? !status && IconName.SEARCH : iconNameLeft;
  const startColor = disabled ? 'DISABLED' : isSearch ? 'NEUTRAL' : 'MAIN';
  const floats = !isSearch && !!text && !!placeholder;
  const raised = floats && { paddingTop: 14 * scale };
  const report = (inputValue: string, target?: GestureResponderEvent) =>
    onIconClick?.({ inputName: name, inputValue, ...(target && { target }) });

  return (
    <FieldFrame
      testID="input-wrapper-id"
      color={state ?? (status === 'default' ? 'MAIN' : undefined)}
      look={look}
      focused={focused}
      disabled={disabled}
      style={[styles.box, { height: 46 * scale }]}
    >
      {startIcon && <Icon name={startIcon} size="small" color={state ?? startColor} style={styles.icon} />}
      <View style={styles.middle}>
        {/* It would cross a text that stands there from the start. */}
        {floats && (
          <FloatingLabel disabled={disabled} rises={focused}>
            {placeholder}
          </FloatingLabel>
        )}
        {!!email.completion && (
          <Text numberOfLines={1} style={[styles.completion, raised]} aria-hidden>
            <Text style={styles.unseen}>{text}</Text>
            {email.completion}
          </Text>
        )}
        <TextInput
          testID="input-id"
          value={text}
          {...keptCaret}
          onChangeText={change}
          placeholder={placeholder}
          placeholderTextColor={disabled ? getColorStyle('DISABLED') : hint}
          maxFontSizeMultiplier={1.3}
          editable={!disabled}
          aria-disabled={disabled}
          {...(state === 'ERROR' && invalid)}
          secureTextEntry={type === 'password' && !readable}
          // Browsers know a password by this name alone; Android takes both.
          autoComplete={autoCompleteType === 'password' ? 'current-password' : autoCompleteType}
          returnKeyType={keyType}
          style={[styles.text, disabled && styles.disabled, raised]}
          {...followFocus(onFocus, (event) => {
            email.accept();
            onBlur?.(event);
          })}
          onSubmitEditing={email.submit}
          {...typingSettings(settings)}
        />
      </View>
      <InputEnd
        type={type}
        status={status}
        disabled={disabled}
        text={text}
        icon={iconNameEnd ?? (status && status !== 'default' ? (iconNameLeft ?? iconNameRight) : undefined)}
        readable={readable}
        setReadable={setReadable}
        onIconClick={onIconClick && ((event) => report(text, event))}
        clear={() => {
          change('');
          report('');
        }}
      />
    </FieldFrame>
  );
}

const hint = grayscale(getColorStyle('FONT'));

/** Only browsers know the word; the phone hears of a mistake by the line under the field. */
const invalid: object = { 'aria-invalid': true };

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center' },
  icon: { marginLeft: 9 },
  // Reaches over the padding of the frame, to be 44 high for a finger.
  middle: { flex: 1, alignSelf: 'stretch', marginVertical: -1, marginLeft: 9, justifyContent: 'center' },
  text: {
    width: '100%',
    flexGrow: 1,
    padding: 0,
    fontFamily: fonts.regular,
    fontSize: 14,
    color: getColorStyle('MAIN'),
    // The frame shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  disabled: { color: getColorStyle('DISABLED') },
  completion: { position: 'absolute', color: getColorStyle('NEUTRAL') },
  unseen: { color: 'transparent' },
});
