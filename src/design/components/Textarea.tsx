import { useImperativeHandle, useRef, type Ref } from 'react';
import { StyleSheet, Text as NativeText, TextInput, View, type TextInputProps } from 'react-native';

import { appFieldLook } from '../helpers/fieldLook';
import { fieldStatus } from '../helpers/fieldStatus';
import { fill } from '../helpers/fill';
import type { InputStatus } from '../helpers/inputEnums';
import { typingSettings, type TypingSettings } from '../helpers/typingSettings';
import { useFocused } from '../helpers/useFocused';
import { useFollowed } from '../helpers/useFollowed';
import { useTextScale } from '../helpers/useTextScale';
import { fonts, getColorStyle, grayscale } from '../theme';
import { FieldCaption, type FieldCaptionProps } from './FieldCaption';
import { FieldFrame } from './FieldFrame';
import { FieldHelp } from './FieldHelp';
import { Icon } from './Icon';
import { Text } from './Text';

export interface TextareaChange {
  textareaName: string;
  textareaValue: string;
}

type Native = Omit<TextInputProps, 'onChange' | keyof TypingSettings>;

interface TextareaProps extends Native, TypingSettings, FieldCaptionProps {
  /** The text; typing goes on from it, and a later one replaces what was typed. */
  value?: string;
  /** Given back in every report. */
  name?: string;
  onChange?: (change: TextareaChange) => void;
  /** Without it, the label stands above the field; with it, inside, once something is typed. */
  dynamicPlaceholder?: boolean;
  /** Stands under the field. */
  help?: string;
  status?: InputStatus;
  disabled?: boolean;
  iconNameLeft?: string;
  iconNameRight?: string;
  /** The height, in place of 120 points. */
  customHeight?: number;
  /** Becomes higher when the text needs more room. */
  grows?: boolean;
  /** Beyond so many lines it scrolls instead. */
  maxLines?: number;
  /** Shows no count of characters beside `maxLength`. */
  counterless?: boolean;
  testId?: string;
  ref?: Ref<TextInput>;
}

/** A field of several lines. */
export function Textarea({
  defaultValue = '',
  value = defaultValue,
  name = '',
  onChange,
  label,
  sample,
  required,
  ...props
}: TextareaProps) {
  const { dynamicPlaceholder = true, help, status, disabled, iconNameLeft, iconNameRight, ...others } = props;
  const {
    customHeight = 120,
    grows,
    maxLines,
    counterless,
    look = appFieldLook,
    testId,
    onFocus,
    onBlur,
    ref,
    ...settings
  } = others;
  const { maxLength, accessibilityLabel = label ?? settings.placeholder } = settings;
  const [text, setText] = useFollowed(String(value));
  const [focused, followFocus] = useFocused();
  const scale = useTextScale();
  const field = useClearable(ref, () => setText(''));
  const state = fieldStatus(status);
  const raised = dynamicPlaceholder && !!text && !!label;
  const hasCounter = !!maxLength && !counterless;
  const insets = [
    styles.text,
    !!iconNameLeft && styles.afterIcon,
    (hasCounter || !!iconNameRight) && styles.besideCounter,
    counterless && styles.even,
    raised && { paddingTop: 22 * scale },
  ];

  return (
    <View testID={testId} style={styles.full}>
      {!dynamicPlaceholder && <FieldCaption label={label} sample={sample} required={required} look={look} />}
      <FieldFrame
        color={state}
        focused={focused}
        disabled={disabled}
        look={look}
        style={{ minHeight: customHeight }}
      >
        <View style={styles.inside}>
          {grows && !!text && (
            // An unseen copy of the text gives the frame its height; the last sign keeps an empty last line.
            <NativeText
              aria-hidden
              numberOfLines={maxLines}
              maxFontSizeMultiplier={1.3}
              style={[insets, styles.copy, !raised && !counterless && styles.room]}
            >
              {`${text}\u200b`}
            </NativeText>
          )}
          <TextInput
            ref={field}
            multiline
            value={text}
            onChangeText={(textareaValue) => {
              setText(textareaValue);
              onChange?.({ textareaName: name, textareaValue });
            }}
            editable={!disabled}
            aria-disabled={disabled}
            maxFontSizeMultiplier={1.3}
            style={[insets, styles.field]}
            {...followFocus(onFocus, onBlur)}
            {...typingSettings(settings)}
            accessibilityLabel={accessibilityLabel}
            placeholderTextColor={disabled ? getColorStyle('DISABLED') : hint}
          />
          {raised && (
            <Text
              aria-hidden
              numberOfLines={1}
              style={[
                styles.label,
                !!iconNameLeft && styles.labelAfterIcon,
                disabled && styles.labelOnGrey,
                fill(disabled ? look.disabledFill : 'BACKGROUND'),
              ]}
            >
              {label}
            </Text>
          )}
          {iconNameLeft && <Icon name={iconNameLeft} size="small" style={[styles.icon, styles.left]} />}
          {iconNameRight && (
            <Icon name={iconNameRight} size="small" color={state} style={[styles.icon, styles.right]} />
          )}
          {hasCounter && (
            <Text level="FOUR" style={[styles.counter, disabled && styles.disabledCounter]}>
              {`${text.length} / ${maxLength}`}
            </Text>
          )}
        </View>
      </FieldFrame>
      <FieldHelp help={help} status={status} disabled={disabled} />
    </View>
  );
}

Textarea.displayName = 'Textarea';

/** The platform's `clear` empties what is seen, and leaves the text that the component holds. */
function useClearable(ref: Ref<TextInput> | undefined, clear: () => void) {
  const field = useRef<TextInput>(null);
  useImperativeHandle(ref, () => Object.assign(field.current!, { clear }));
  return field;
}

const hint = grayscale(getColorStyle('FONT'));

const styles = StyleSheet.create({
  full: { width: '100%' },
  inside: { flexGrow: 1 },
  field: { position: 'absolute', height: '100%' },
  copy: { opacity: 0 },
  room: { paddingBottom: 23 },
  // One line stands in the middle of a low field.
  even: { paddingTop: 10, paddingBottom: 10 },
  text: {
    width: '100%',
    paddingTop: 6,
    paddingBottom: 6,
    paddingHorizontal: 14,
    textAlignVertical: 'top',
    fontFamily: fonts.regular,
    fontSize: 14,
    color: getColorStyle('MAIN'),
    // The frame shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  afterIcon: { paddingLeft: 46 },
  besideCounter: { paddingRight: 46 },
  icon: { position: 'absolute', top: 11 },
  left: { left: 14 },
  right: { right: 14 },
  // It covers the lines that are scrolled up behind it.
  label: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 14,
    paddingTop: 8,
    paddingLeft: 14,
    fontSize: 12,
    lineHeight: 14,
    color: hint,
    pointerEvents: 'none',
  },
  labelOnGrey: { color: getColorStyle('GREY80') },
  labelAfterIcon: { left: 46, paddingLeft: 0 },
  counter: {
    position: 'absolute',
    right: 6,
    bottom: 6,
    padding: 3,
    borderRadius: 3,
    backgroundColor: getColorStyle('BACKGROUND'),
    pointerEvents: 'none',
  },
  disabledCounter: { backgroundColor: getColorStyle('GREY_DARK'), color: getColorStyle('BACKGROUND') },
});
