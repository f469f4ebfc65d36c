import { StyleSheet, View } from 'react-native';

import { Link, Text, TextLevels, TypographyColor } from '@/design/editions/chat';

import { MessageState } from '../model';
import type { ChatItem } from '../model';
import { useResend } from '../operations';

interface DeliveryStateProps {
  chatItem: ChatItem;
  grouped: boolean;
  isLastMessage: boolean;
}

/** Under one of the customer's own messages. That it was sent is said only until something follows it. */
export function DeliveryState({ chatItem, grouped, isLastMessage }: DeliveryStateProps) {
  const resend = useResend();
  const { state } = chatItem.message.attachment;
  if (!state || (state === MessageState.SENT && !isLastMessage)) return null;
  return (
    <View style={[styles.row, grouped && styles.grouped]}>
      {state === MessageState.FAILED ? (
        <>
          <Text level={TextLevels.THREE} typo={TypographyColor.TEXT_ERROR} style={styles.failure}>
            Message non envoyé.
          </Text>
          <Link onClick={() => resend(chatItem)}>Renvoyer</Link>
        </>
      ) : (
        <Text level={TextLevels.THREE}>{state === MessageState.SENT ? 'Envoyé' : 'Envoi en cours…'}</Text>
      )}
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
