/*
 * Draws the error line and the resend link below a message whose state is FAILED, and nothing for
 * other states. A press passes the whole item to useResend, which sends its text again under the
 * same message id.
 */
import { StyleSheet, View } from 'react-native';

import { Link, Text, TextLevels, TypographyColor } from '@/design/editions/chat';

import { MessageState } from '../model';
import type { ChatItem } from '../model';
import { useResend } from '../operations';

/** Under one of the customer's own messages that did not arrive. */
export function NotSent({ chatItem, grouped }: { chatItem: ChatItem; grouped: boolean }) {
  // Hooks must run in the same order at each render, so this stays above the early return.
  const resend = useResend();
  if (chatItem.message.attachment.state !== MessageState.FAILED) return null;
  // In the array the later style wins: a grouped row has a marginTop of -4 in place of -12 and
  // keeps the other margins.
  return (
    <View style={[styles.row, grouped && styles.grouped]}>
      <Text level={TextLevels.THREE} typo={TypographyColor.TEXT_ERROR} style={styles.failure}>
        Message non envoyé.
      </Text>
      <Link onClick={() => resend(chatItem)}>Renvoyer</Link>
    </View>
  );
}

const styles = StyleSheet.create({
  // It moves up into the room below the bubble.
  row: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    alignItems: 'baseline',
    gap: 8,
    marginTop: -12,
    marginRight: 32,
    marginBottom: 12,
  },
  grouped: { marginTop: -4 },
  failure: { alignSelf: 'auto' },
});
