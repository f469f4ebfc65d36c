import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { asText } from '../helpers/asText';
import { textOf, wrapText } from '../helpers/content';
import { fill } from '../helpers/fill';
import { members } from '../members';
import type { ColorToken } from '../theme';
import { Text } from './Text';

export const SenderEnum = members('BOT', 'CUSTOMER_ADVISOR', 'USER');
export type SenderEnum = keyof typeof SenderEnum;

interface ChatWindowMessageProps {
  /** A text, or texts and elements that stand under one another. */
  children?: ReactNode;
  sender?: SenderEnum;
  /** Stands under the bubble, and the avatar beside it. */
  senderName?: string;
  avatar?: ReactNode;
  /** The next message comes from the same sender. */
  grouped?: boolean;
  /** The bubble has one width whatever it holds, and leaves room for an avatar whoever sent it. */
  narrow?: boolean;
}

const backgrounds = new Map<string, ColorToken>([
  ['BOT', 'TERTIARY60'],
  ['CUSTOMER_ADVISOR', 'TERTIARY20'],
]);

/** One speech bubble: the person's own stand at the right. */
export function ChatWindowMessage({
  children,
  sender,
  senderName,
  avatar,
  grouped,
  narrow,
}: ChatWindowMessageProps) {
  const own = sender === 'USER';
  const answer = sender && backgrounds.get(sender);
  const write = (text: string) => (
    <Text level="TWO" typo={sender === 'BOT' ? 'has-text-white' : 'has-text-tertiary'}>
      {text}
    </Text>
  );
  const text = textOf(children);
  const margin = narrow || answer ? styles.afterAvatar : own && styles.own;
  return (
    <View style={[styles.message, own && styles.atEnd, grouped && styles.grouped]}>
      {!!avatar && <View style={styles.avatar}>{asText(avatar)}</View>}
      <View
        testID="chat-bubble"
        style={[styles.bubble, narrow && styles.narrow, margin, fill(sender && (answer ?? 'WHITE'))]}
      >
        {text === undefined ? Children.map(children, (part) => wrapText(part, write)) : write(text)}
      </View>
      {!!senderName && (
        <Text level="FOUR" style={[styles.name, styles.afterAvatar]}>
          {senderName}
        </Text>
      )}
    </View>
  );
}

ChatWindowMessage.displayName = 'ChatWindowMessage';

const styles = StyleSheet.create({
  message: { maxWidth: '100%', alignSelf: 'flex-start', paddingBottom: 16 },
  atEnd: { alignSelf: 'flex-end' },
  grouped: { paddingBottom: 8 },
  avatar: { position: 'absolute', left: 0, bottom: 40 },
  bubble: { maxWidth: 300, padding: 16, borderRadius: 8, overflow: 'hidden' },
  narrow: { width: 200 },
  afterAvatar: { marginLeft: 32 },
  own: { marginRight: 32 },
  name: { paddingTop: 4 },
});
