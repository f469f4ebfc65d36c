import { drawWords, type WordsProps } from '../helpers/words';
import type { TextLevels } from '../typography';

/** Size, and the corner of the placeholder. */
const levels = new Map<TextLevels | undefined, [size: number, corner: number]>([
  ['ONE', [16, 7]],
  ['TWO', [14, 7]],
  ['THREE', [12, 5]],
  ['FOUR', [10, 3]],
]);
const standard = [14, 3] as const;

export interface TextProps extends WordsProps {
  level?: TextLevels;
  /** Underlines the text. */
  link?: boolean;
  /** Both speak to the design system's web pages; a phone draws the same with and without them. */
  markup?: string;
  marginless?: boolean;
}

export function Text({ level, link, ...props }: TextProps) {
  const [size, corner] = levels.get(level) ?? standard;
  return drawWords({ size, lineHeight: size * 1.5, underlined: link }, corner, props);
}

Text.displayName = 'Text';
