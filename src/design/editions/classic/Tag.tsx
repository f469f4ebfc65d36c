/*
 * Draws a label from the text of its children, either as a plain tag or as one whose cross takes
 * it away. The tag itself remembers that it was removed; the screen need not stop rendering it.
 */
import type { GestureResponderEvent } from 'react-native';

import { Tag as Shared, type TagProps as SharedProps } from '../../components/Tag';
import { textOf } from '../../helpers/content';
import { useFollowed } from '../../helpers/useFollowed';

/** Colours for tags; any other colour does as well. */
export const TagVariant = {
  DEFAULT: 'TERTIARY',
  PRIMARY: 'PRIMARY',
  SECONDARY: 'SECONDARY',
  SUCCESS: 'SUCCESS',
  INFO: 'INFO',
  WARNING: 'WARNING',
  ERROR: 'ERROR',
} as const;
export type TagVariant = (typeof TagVariant)[keyof typeof TagVariant];

interface TagProps extends Omit<SharedProps, 'label' | 'onDelete'> {
  /** Draws a cross that removes the tag, and then calls `onClick`. */
  deletable?: boolean;
}

export function Tag({ children, deletable = false, onClick, ...rest }: TagProps) {
  // Tied to `deletable`, so a removed tag returns once that goes to false and back to true.
  const [shown, setShown] = useFollowed(deletable);
  const label = textOf(children);
  if (!deletable) return <Shared label={label} onClick={onClick} {...rest} />;
  if (!shown) return null;
  const remove = (event: GestureResponderEvent) => {
    setShown(false);
    onClick?.(event);
  };
  // Here `onClick` is reached through the cross only, not by a press on the label.
  return <Shared label={label} onDelete={remove} {...rest} />;
}

Tag.displayName = 'Tag';
