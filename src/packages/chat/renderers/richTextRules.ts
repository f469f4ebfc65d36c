import { cleanText } from '@/packages/shared-helpers/cleanText';

import type { TextSegment } from '../model';

const eventPrefix = 'event.message';

export const isEvent = (segments: TextSegment[]): boolean => !!segments[0]?.value.startsWith(eventPrefix);

/** One character stands between the prefix and the label. */
export const eventLabelOf = (segments: TextSegment[]): string =>
  segments[0]?.value.slice(eventPrefix.length + 1) ?? '';

const onOneLine = (tag: string) => tag.replaceAll('\n', ' ');

/** Drops the markup that is left, and decodes entities. Line feeds stand: some lists are written line by line. */
export const sanitize = (piece: string): string =>
  piece
    .replace(/<[^>]*>/g, onOneLine)
    .split('\n')
    .map(cleanText)
    .join('\n')
    .trim();

export const linesOf = (value: string): string[] => value.split(/<br\/?>/).map(sanitize);

/** Tells the page that the visit comes from the assistant, and about which case. A phone number has no page. */
export function getLink(link: string | undefined, caseId = ''): string {
  if (!link || /^(tel|mailto):/i.test(link)) return link ?? '';
  return `${link}${link.includes('?') ? '&' : '?'}originLink=tevrin&caseId=${caseId}`;
}

/** Each paragraph or list item begins a group, which the segments after it join. No group is empty. */
export function splitObjectArrayByRegex(segments: TextSegment[]): TextSegment[][] {
  let group: TextSegment[] = [];
  const groups = [group];
  for (const segment of segments) {
    if (!/<(p|li|ol|ul)/.test(segment.value)) {
      group.push(segment);
      continue;
    }
    for (const [index, piece] of segment.value.split(/<p>|<li>/).entries()) {
      if (index > 0) groups.push((group = []));
      // A piece of markup alone, such as "<ul>", would be an empty bubble.
      if (sanitize(piece)) group.push({ ...segment, value: piece });
    }
  }
  return groups.filter(({ length }) => length > 0);
}
