import setWith from 'lodash/setWith';

import type { Texts } from '@/core/wording/dictionary';

/** Turns remote labels, each under its whole path ("fr.common.welcome"), into texts as the dictionary holds them. */
export function expandLabels(labels: object): Texts {
  const texts: Texts = {};
  for (const [path, text] of Object.entries(labels)) {
    // Records at every step, also where a name is a number.
    if (path.startsWith('fr.') && typeof text === 'string') setWith(texts, path, text, Object);
  }
  return texts;
}
