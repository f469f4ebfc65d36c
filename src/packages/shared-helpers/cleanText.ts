import { decodeHTML } from 'entities/lib/decode.js';

import type { Maybe } from '@/core/types/Answered';

const lineEnd = /<(br|\/p|\/li|\/div|\/h\d)\b[^>]*>/gi;

/** A catalogue's text without its markup, its paragraphs on lines of their own. */
export const cleanText = (markup: Maybe<string>): string =>
  decodeHTML(
    (markup ?? '')
      .replace(/\s+/g, ' ')
      .replace(lineEnd, '\n')
      .replace(/<[^>]*>/g, ''),
  )
    .replace(/[^\S\n]+/g, ' ')
    .replace(/ ?\n[ \n]*/g, '\n')
    .trim();
