/*
 * Draws a text field beside a send button and keeps the draft in its own state. Typing reports
 * each change through `onChangeInput` and then stores it; sending reports the stored draft through
 * `onSubmit` and then empties it. The parent may steer the draft through `value`, but need not.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '../../components/Icon';
import { Pressable } from '../../components/Pressable';
import { useFollowed } from '../../helpers/useFollowed';
import { useTouchDown } from '../../helpers/useTouchDown';
import { IconName } from '../../icons/iconNames';
import { getColorStyle } from '../../theme';
import { t } from '../../wording.fr';
import { Textarea } from './Textarea';

interface ChatInputRecord {
  inputName: string;
  inputValue: string;
}

interface ChatWindowFooterProps {
  /** Given back in every report. */
  name?: string;
  /** Typing goes on from it, and a later one replaces what was typed. */
  value?: string;
  /**
   * Stands in only while `value` is null or undefined; an empty `value` still wins over it.
   */
  defaultValue?: string;
  placeholder?: string;
  /** Spelt so in every edition. */
  maxLenght?: number;
  /**
   * Reaches both the field and the send button, and greys the plane.
   */
  disabled?: boolean;
  onChangeInput?: (change: ChatInputRecord) => void;
  /** Hears of an empty text too. */
  onSubmit?: (message: ChatInputRecord) => void;
}

/** Where a message is typed and sent. */
export function ChatWindowFooter({ name = '', value, defaultValue, ...props }: ChatWindowFooterProps) {
  // A `maxLenght` of 0, or one that is not a number, ends as undefined below and so sets no limit.
  const { placeholder, maxLenght, disabled, onChangeInput, onSubmit } = props;
  const [text, setText] = useFollowed(value ?? defaultValue ?? '');
  // `text` is the draft of the latest render, so clearing it afterwards cannot change what is
  // reported. It is cleared without an `onSubmit` too, and `onChangeInput` does not hear of that.
  const send = useTouchDown(() => {
    onSubmit?.({ inputName: name, inputValue: text });
    setText('');
  });
  return (
    <View style={styles.footer}>
      <View style={styles.field}>
        <Textarea
          name={name}
          value={text}
          placeholder={placeholder}
          accessibilityLabel={t('design.chat.message')}
          maxLength={Number(maxLenght) || undefined}
          disabled={disabled}
          autoCorrect
          counterless
          dynamicPlaceholder={false}
          customHeight={40}
          maxLines={4}
          onChange={({ textareaName, textareaValue }) => {
            onChangeInput?.({ inputName: textareaName, inputValue: textareaValue });
            setText(textareaValue);
          }}
        />
      </View>
      <Pressable aria-label={t('design.chat.send')} disabled={disabled} style={styles.send} {...send}>
        <Icon name={IconName.PAPER_PLANE} color={disabled ? 'GREY' : 'TERTIARY'} />
      </Pressable>
    </View>
  );
}

ChatWindowFooter.displayName = 'ChatWindowFooter';

const styles = StyleSheet.create({
  footer: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    padding: 25,
    paddingTop: 10,
    backgroundColor: getColorStyle('WHITE'),
  },
  field: { flex: 1 },
  send: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
