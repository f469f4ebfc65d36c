/*
 * Shows one entry of a timeline: its texts, an optional link below them, and optional children
 * stacked in a layout of their own.
 */
import type { GestureResponderEvent } from 'react-native';

import { AutoLayout } from '../../components/AutoLayout';
import { Link } from '../../components/Link';
import {
  TimelineContent as Shared,
  type TimelineContentProps as SharedProps,
} from '../../components/Timeline';
import { asText } from '../../helpers/asText';

interface TimelineContentProps extends Pick<SharedProps, 'heading' | 'content' | 'children'> {
  /** The address of a link below the texts; it is the link's text too, unless `contentLink` gives one. */
  link?: string;
  contentLink?: string;
  onClick?: (event: GestureResponderEvent) => void;
}

export function TimelineContent({
  heading,
  content,
  link,
  contentLink,
  onClick,
  children,
}: TimelineContentProps) {
  // `onClick` alone is enough for a link, even without an address. Neither of the two yields
  // false, so no action is drawn. An empty `contentLink` falls back to the address, because `||`
  // is used and not `??`.
  const action = !!(link || onClick) && (
    <Link to={link} onClick={onClick} style={{ paddingVertical: 4 }}>
      {contentLink || link}
    </Link>
  );
  return (
    <Shared heading={heading} headingTypo="has-text-grey-dark" content={content} action={action}>
      {children ? <AutoLayout>{asText(children)}</AutoLayout> : undefined}
    </Shared>
  );
}

TimelineContent.displayName = 'TimelineContent';
