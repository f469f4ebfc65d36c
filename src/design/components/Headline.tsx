import { slopFor } from '../helpers/touch';
import { drawWords, type WordsProps } from '../helpers/words';
import { fonts } from '../theme';
import { Pressable } from './Pressable';

/** Size, and the corner of the placeholder. */
const levels = new Map<string, [size: number, corner: number]>([
  ['1', [32, 16]],
  ['2', [28, 14]],
  ['3', [24, 12]],
  ['4', [24, 5]],
  ['5', [18, 5]],
]);

interface HeadlineProps extends WordsProps {
  level?: 1 | 2 | 3 | 4 | 5 | '1' | '2' | '3' | '4' | '5';
}

/** A title in the voice of the house. */
export function Headline({ level, onClick, ...props }: HeadlineProps) {
  const [size, corner] = levels.get(String(level)) ?? [15, 5];
  const face = { family: fonts.speak, size, lineHeight: Math.round(size * 1.3) };
  const headline = drawWords(face, corner, { role: 'heading', ...props });
  return onClick ? (
    <Pressable onClick={onClick} slop={slopFor(face.lineHeight)}>
      {headline}
    </Pressable>
  ) : (
    headline
  );
}

Headline.displayName = 'Headline';
