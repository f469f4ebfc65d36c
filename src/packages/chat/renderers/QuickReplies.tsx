/*
 * Shows a question in a bubble and, below it, a chip for each answer on offer. The chips stand
 * only under the last message and go once one is pressed, while the question stays.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Chips, ChipsList } from '@/design/editions/chat';

import type { ChoiceButton, Matching, quickReplies } from '../model';
import { useSendTextMessage } from '../operations';
import { useIsLastMessage, useSize, useStores } from '../providers';
import { RichText } from './RichText';
import type { BubbleProps } from './types';

/**
 * The widest row before the chips wrap. A narrower layout wins: one of 280 gives a row of 280.
 */
const rowWidth = 300;

type QuickRepliesProps = BubbleProps<Matching<typeof quickReplies>['content']>;

export const QuickReplies = observer(function QuickReplies({
  attachment,
  chatWindowsProps,
}: QuickRepliesProps) {
  const { title, buttons } = attachment.content;
  const { rootStore } = useStores();
  const { layout } = useSize();
  const isLastMessage = useIsLastMessage();
  const send = useSendTextMessage();
  // Hides the chips at the press itself, without waiting for the sent text to become the last
  // message.
  const [isOffered, setOffered] = useState(true);

  // Value and title travel together because they may differ: the service gets the value, and the
  // conversation shows the title in its place.
  function choose(choice: ChoiceButton) {
    send({ valueMessage: choice.value, titleMessage: choice.title });
    setOffered(false);
  }

  return (
    <>
      <RichText attachment={{ content: title }} chatWindowsProps={chatWindowsProps} />
      {isOffered && isLastMessage && (
        <ChipsList keyboardShouldPersistTaps="handled">
          <View style={[styles.row, { width: Math.min(rowWidth, layout.width) }]}>
            {buttons.map((choice, index) => (
              <Chips key={index} inverted disabled={rootStore.hasConsentAlert} onClick={() => choose(choice)}>
                {choice.title}
              </Chips>
            ))}
          </View>
        </ChipsList>
      )}
    </>
  );
});

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap' } });
