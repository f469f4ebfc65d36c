/*
 * Draws texts that need no splitting: plain ones in a bubble, and events as a labelled divider
 * between the bubbles. The design's text element is imported as Words, because this module exports
 * a Text of its own.
 */
import { StyleSheet, View } from 'react-native';

import {
  ChatWindowMessage,
  Divider,
  SenderEnum,
  TesseraColor,
  TextLevels,
  Text as Words,
} from '@/design/editions/chat';

import type { TextSegment } from '../model';
import { eventLabelOf } from './richTextRules';
import type { BubbleProps, RendererProps } from './types';

/**
 * Sets no level, inversion or width, unlike SimpleText, and leaves the look of the content to the
 * bubble.
 */
export const Text = ({ attachment, chatWindowsProps }: BubbleProps<string>) => (
  <ChatWindowMessage {...chatWindowsProps}>{attachment.content}</ChatWindowMessage>
);

/** The customer's own texts, and plain answers. Markup is shown as it is. */
export const SimpleText = ({ attachment, chatWindowsProps }: BubbleProps<string>) => (
  <ChatWindowMessage {...chatWindowsProps}>
    <Words level={TextLevels.TWO} inverted={chatWindowsProps.sender === SenderEnum.BOT} style={styles.simple}>
      {attachment.content}
    </Words>
  </ChatWindowMessage>
);

/**
 * Has no margins of its own; EventText adds the space around it.
 */
export const LabelledLine = ({ label }: { label: string }) => (
  <Divider
    unboxed
    content={label}
    color={TesseraColor.TERTIARY}
    textColor={TesseraColor.TERTIARY}
    backgroundColor={TesseraColor.GREY_LIGHTER}
  />
);

/** Something that happened, such as an adviser who joins. */
export const EventText = ({ attachment }: RendererProps<TextSegment[]>) => (
  <View style={styles.event}>
    <LabelledLine label={eventLabelOf(attachment.content)} />
  </View>
);

/**
 * The limit of 200 makes a long plain text wrap instead of widening its bubble.
 */
const styles = StyleSheet.create({
  simple: { maxWidth: 200 },
  event: { marginTop: 4, marginBottom: 8 },
});
