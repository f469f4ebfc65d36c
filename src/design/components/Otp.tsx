import { useEffect, useRef, type Ref } from 'react';
import { StyleSheet, TextInput, View, type ViewProps } from 'react-native';

import { useEffectEvent } from '@/core/utils/useEffectEvent';

import { caretAtEnd } from '../helpers/fieldCaret';
import { useFocused } from '../helpers/useFocused';
import { useFollowed } from '../helpers/useFollowed';
import { IconName } from '../icons/iconNames';
import { getColorStyle, type ColorToken } from '../theme';
import { Icon } from './Icon';
import { Text } from './Text';
import { Title } from './Title';

export interface OtpProps extends Omit<ViewProps, 'onFocus'> {
  /** How many digits the code has. */
  length?: number;
  /** The code; a later change of it replaces what was typed. */
  value?: string;
  label?: string;
  error?: boolean;
  disabled?: boolean;
  /** Stays grey, whatever the error and the focus. */
  activated?: boolean;
  /** The colour of cells at rest. */
  idle?: ColorToken;
  cellWidth?: number;
  onChange?: (text: string) => void;
  /** Hears when the field gets the focus, and when it loses it. */
  onFocus?: (focused: boolean) => void;
  /** Called once for each code that is complete. */
  onCompleted?: (code: string) => void;
  testId?: string;
  ref?: Ref<View>;
}

/** A one-time code. All of it is typed into one unseen field, which lies over the cells that show the digits. */
export function Otp({ length = 6, value = '', label, error, disabled, onChange, ...props }: OtpProps) {
  const { activated, idle = 'NEUTRAL', cellWidth = 28, onFocus, ...others } = props;
  const { onCompleted, testId, accessibilityLabel = label, ...rest } = others;
  const [code, setCode] = useFollowed(digitsOf(String(value)));
  const [focused, followFocus] = useFocused();
  useCompletion(code.length < length ? '' : code, disabled, onCompleted);

  function type(text: string) {
    const digits = digitsOf(text).slice(0, length);
    if (digits === code) return;
    setCode(digits);
    onChange?.(digits);
  }

  function edgeAt(place: number): ColorToken {
    if (disabled) return 'DISABLED';
    if (activated) return idle;
    if (error) return 'ERROR';
    return focused && place <= code.length ? 'MAIN' : idle;
  }

  return (
    <View testID={testId ?? (label || 'NotSpecified')} style={styles.outer} {...rest}>
      {(!!label || error) && (
        <View style={styles.caption}>
          <Text
            level="THREE"
            typo={disabled || activated ? 'has-text-disabled' : error ? 'has-text-error' : undefined}
          >
            {label}
          </Text>
          {error && <Icon name={IconName.EXCLAMATION_CIRCLE} size="small" color="ERROR" />}
        </View>
      )}
      <View>
        <View aria-hidden style={styles.cells}>
          {Array.from({ length }, (_, place) => (
            <View
              key={place}
              style={[styles.cell, { width: cellWidth, borderColor: getColorStyle(edgeAt(place)) }]}
            >
              <Title level="THREE" typo={['has-text-centered', disabled && 'has-text-disabled']}>
                {code[place] ?? ' '}
              </Title>
              {focused && place === code.length && <View style={styles.cursor} />}
            </View>
          ))}
        </View>
        <TextInput
          testID="otp-id"
          accessibilityLabel={accessibilityLabel}
          value={code}
          onChangeText={type}
          editable={!disabled}
          aria-disabled={disabled}
          keyboardType="number-pad"
          returnKeyType="send"
          textContentType="oneTimeCode"
          autoComplete="one-time-code"
          caretHidden
          {...caretAtEnd}
          {...followFocus(
            () => !disabled && onFocus?.(true),
            () => onFocus?.(false),
          )}
          style={styles.field}
        />
      </View>
    </View>
  );
}

Otp.displayName = 'Otp';

const digitsOf = (text: string) => text.replace(/\D/g, '');

/** A code that the screen hands back, or that it disabled while it was checked, has been reported already. */
function useCompletion(code: string, disabled?: boolean, onCompleted?: (code: string) => void) {
  const reported = useRef('');
  const report = useEffectEvent(() => {
    if (code && disabled) return;
    if (code && code !== reported.current) onCompleted?.(code);
    reported.current = code;
  });
  useEffect(() => report(), [code, disabled]);
}

const styles = StyleSheet.create({
  outer: { alignSelf: 'center' },
  caption: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 8, paddingLeft: 5 },
  cells: { flexDirection: 'row', justifyContent: 'center' },
  cell: {
    height: 35,
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: 5,
    borderWidth: 1,
    borderRadius: 4,
  },
  cursor: { position: 'absolute', bottom: 5, width: 15, height: 1, backgroundColor: getColorStyle('MAIN') },
  field: {
    position: 'absolute',
    top: -5,
    right: 0,
    bottom: -5,
    left: 0,
    padding: 0,
    color: 'transparent',
    // So small that every press lies behind the text, and typing goes on at its end.
    fontSize: 1,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
