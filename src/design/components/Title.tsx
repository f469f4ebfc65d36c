import { View } from 'react-native';

import { spoken } from '../helpers/spoken';
import { slopFor } from '../helpers/touch';
import { drawWords, type WordsProps } from '../helpers/words';
import { members } from '../members';
import { fonts, getColorStyle } from '../theme';
import { Pressable } from './Pressable';

export const TitleLevels = members('ONE', 'TWO', 'THREE', 'FOUR', 'FIVE', 'SIX');
export type TitleLevels = keyof typeof TitleLevels;

const sizes: Partial<Record<TitleLevels, number>> = { ONE: 22, TWO: 20 };
const ranks = Object.keys(TitleLevels);

export interface TitleProps extends WordsProps {
  level?: TitleLevels;
  /** A line under a title. */
  subtitle?: boolean;
  /** A line above a title, in capitals. */
  suptitle?: boolean;
  /** It tells how something ended: a screen reader says it by itself. */
  isSpoken?: boolean;
}

export function Title({ level, subtitle, suptitle, isSpoken, onClick, ...props }: TitleProps) {
  const companion = !level && (subtitle || suptitle);
  const size = (level && sizes[level]) ?? 18;
  const lineHeight = Math.round(size * 1.3);
  const title = drawWords(
    {
      family: fonts.bold,
      size,
      lineHeight,
      color: companion ? getColorStyle('INFO') : undefined,
      capitals: !level && suptitle,
    },
    5,
    companion || props.role === 'none' ? props : { role: 'heading', ...headingRank(level), ...props },
  );
  if (isSpoken) return <View {...spoken}>{title}</View>;
  return onClick ? (
    <Pressable onClick={onClick} slop={slopFor(lineHeight)}>
      {title}
    </Pressable>
  ) : (
    title
  );
}

Title.displayName = 'Title';

/** Browsers know ranks of headings; the phone does not ask for them. */
const headingRank = (level: TitleLevels = 'THREE'): object => ({ 'aria-level': ranks.indexOf(level) + 1 });
