/*
 * Draws a rich answer as one or more bubbles of text, links and pictures. The segments are first
 * split into groups, each group fills a bubble, and each segment's type decides the element it
 * becomes. When the answer is the last message and has several groups, a timer brings its bubbles
 * in one after the other; otherwise they all stand at once.
 */
import { useEffect, useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';

import { ChatWindowMessage, SenderEnum, Text, TextLevels } from '@/design/editions/chat';

import { MessageType } from '../model';
import type { TextSegment } from '../model';
import { useStores } from '../providers';
import { Picture } from './Picture';
import { getLink, linesOf, splitObjectArrayByRegex } from './richTextRules';
import type { BubbleProps } from './types';

const mobilePictureWidth = 168;
const revealStepMs = 100;

interface RichTextProps extends BubbleProps<TextSegment[]> {
  caseId?: string;
}

interface SegmentProps {
  segment: TextSegment;
  inverted: boolean;
  caseId?: string;
}

function Segment({ segment: { type, value, link }, inverted, caseId }: SegmentProps) {
  const { rootStore } = useStores();
  const look = { level: TextLevels.TWO, inverted };

  if (type === MessageType.LINK) {
    return (
      <Text link {...look} style={styles.link} onClick={() => rootStore.openUrl(getLink(link, caseId))}>
        {value.trim()}
      </Text>
    );
  }
  if (type === MessageType.PICTURE) {
    const sizePicture = rootStore.isMobile ? mobilePictureWidth : undefined;
    // A picture without an address draws nothing. Outside mobile the size stays undefined, and
    // Picture falls back to its share of the layout's width.
    return !!link && <Picture attachment={{ content: link }} sizePicture={sizePicture} />;
  }
  // Every other type is drawn as text: "one<br>two" becomes two elements, each without its
  // remaining markup.
  return linesOf(value).map((line, index) => (
    <Text key={index} {...look}>
      {line}
    </Text>
  ));
}

/** One bubble of texts, links and pictures, one under the other. */
export const RichText = ({ attachment, caseId, chatWindowsProps }: RichTextProps) => (
  <ChatWindowMessage {...chatWindowsProps}>
    {attachment.content.map((segment, index) => (
      <Segment
        key={index}
        segment={segment}
        caseId={caseId}
        inverted={chatWindowsProps.sender === SenderEnum.BOT}
      />
    ))}
  </ChatWindowMessage>
);

/** Counts from the first render up to `total`. */
function useRevealed(total: number): number {
  const [revealed, setRevealed] = useState(0);
  // The effect depends on this flag and not on the count, so a single interval serves the whole
  // reveal and is cleared at the total. A total of 0 starts none.
  const isDone = revealed >= total;
  useEffect(() => {
    if (isDone) return undefined;
    const timer = setInterval(() => setRevealed((count) => count + 1), revealStepMs);
    return () => clearInterval(timer);
  }, [isDone]);
  return revealed;
}

/** A bubble for each paragraph. The newest answer unrolls one by one. */
export function RichTexts({
  attachment,
  isLastMessage,
  ...bubble
}: RichTextProps & { isLastMessage: boolean }) {
  // Each step of the reveal renders again; the memo keeps it from splitting the same content anew.
  const groups = useMemo(() => splitObjectArrayByRegex(attachment.content), [attachment.content]);
  const unrolls = isLastMessage && groups.length > 1;
  // Three groups show no bubble at first, then 1, 2 and 3 after about 100, 200 and 300 ms. If a
  // newer message arrives midway, the total falls to 0, the interval stops and all groups show at
  // once.
  const revealed = useRevealed(unrolls ? groups.length : 0);
  return (unrolls ? groups.slice(0, revealed) : groups).map((content, index) => (
    <RichText key={index} attachment={{ content }} {...bubble} />
  ));
}

const styles = StyleSheet.create({
  // High enough for a finger, also between two others.
  link: { paddingVertical: 12 },
});
