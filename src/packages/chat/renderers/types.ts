/*
 * Types the renderers' props: the content alone for those without a bubble, and the bubble's
 * surroundings added for those that draw one.
 */
import type { ReactNode } from 'react';

import type { SenderEnum } from '@/design/editions/chat';

/** What surrounds each bubble of one item. */
export interface ChatWindowsProps {
  grouped: boolean;
  avatar: ReactNode;
  sender: SenderEnum;
  senderName?: string;
}

export interface RendererProps<Content> {
  attachment: { content: Content };
}

export interface BubbleProps<Content> extends RendererProps<Content> {
  chatWindowsProps: ChatWindowsProps;
}
