import type { ReactNode } from 'react';

import { Unbroken } from './Unbroken';

const isWord = (node: ReactNode): node is string | number =>
  typeof node === 'string' || typeof node === 'number';

/** What the content reads, when it is nothing but text: numbers count, and so do the pieces of `{count} Go`. */
export function textOf(content: ReactNode): string | undefined {
  if (isWord(content)) return String(content);
  if (Array.isArray(content) && content.length > 0 && content.every(isWord)) return content.join('');
  return undefined;
}

/** The test id of a component that was given none: its text. */
export const testIdOf = (testId: string | undefined, content: ReactNode) =>
  testId || textOf(content) || 'NotSpecified';

/** Native views hold no bare text: draws it as one, and leaves any other content as it is. */
export function wrapText(content: ReactNode, draw: (text: string) => ReactNode): ReactNode {
  const text = textOf(content);
  return text === undefined ? content : draw(text);
}

/** The space after a digit, before three more or before a unit. */
const spaceInNumber = /(\d) (?=[€%]|(?:\d{3}|[KMGT][oO]|[KMG]b(?:it)?|k?g|k?m|h|min|ms|sec)(?![\wÀ-ÿ'’]))/g;

/** The space that French puts before a sign, or after an opening quotation mark. */
const spaceBeforeSign = / (?=[?!:;»](?![\wÀ-ÿ]))/g;
const spaceAfterQuote = /« /g;

/** Words that are too short to be parted at their hyphen. */
const hyphenated = /\b(Wi-Fi|rendez-vous|e-mails?)\b/i;

function withWholeGroups(text: string): ReactNode {
  const spaced = text
    .replace(spaceInNumber, '$1\u00a0')
    .replace(spaceBeforeSign, '\u00a0')
    .replace(spaceAfterQuote, '«\u00a0');
  if (!hyphenated.test(spaced)) return spaced;
  // Every other piece is such a word.
  return spaced
    .split(hyphenated)
    .map((piece, index) => (index % 2 ? <Unbroken key={index} word={piece} /> : piece));
}

/** No line ends inside "1 250", "150 Go" or "Wi-Fi", nor before a question mark, whoever wrote the text. */
export function keepTogether(content: ReactNode): ReactNode {
  const text = textOf(content);
  if (text !== undefined) return withWholeGroups(text);
  if (!Array.isArray(content)) return content;
  // A sentence with a link or a bold word in it.
  return (content as ReactNode[]).map((piece) =>
    typeof piece === 'string' ? withWholeGroups(piece) : piece,
  );
}
