import merge from 'lodash/merge';
import { createAtom } from 'mobx';

/** Texts by name; a text may hold placeholders, each a word between braces. */
export interface Texts {
  [name: string]: string | Texts;
}

const dictionary: Texts = { fr: {} };

/** Has observing screens draw again when labels arrive. */
const labelsAtom = createAtom('labels');

/** Runs for every feature as its code loads; a general deep merge takes several times as long. */
function addMissing(known: Texts, added: Texts): void {
  for (const [name, text] of Object.entries(added)) {
    const present = (known[name] ??= typeof text === 'string' ? text : {});
    if (typeof present === 'object' && typeof text === 'object') addMissing(present, text);
  }
}

/** Adds built-in texts. A feature's texts arrive with its code, so a text that is there already stays. */
export function addTexts(texts: Texts, locale = 'fr'): void {
  addMissing(dictionary, { [locale]: texts });
}

/** Merges remote labels: each replaces the text that it names, for as long as the process lives. */
export function updateI18n(labels: Texts): void {
  merge(dictionary, labels);
  if (Object.keys(labels).length > 0) labelsAtom.reportChanged();
}

export function findText(path: string): string | undefined {
  labelsAtom.reportObserved();
  let found: string | Texts | undefined = dictionary;
  for (const name of path.split('.')) {
    if (typeof found !== 'object' || !Object.hasOwn(found, name)) return undefined;
    found = found[name];
  }
  return typeof found === 'string' ? found : undefined;
}
