import { readdirSync } from 'node:fs';
import { resolve } from 'node:path';

import * as dictionary from '@/core/wording/dictionary';
import type { Texts } from '@/core/wording/dictionary';

const entriesOf = (texts: Texts, path: string): [string, string][] =>
  Object.entries(texts).flatMap(([name, text]) =>
    typeof text === 'string' ? [[`${path}.${name}`, text]] : entriesOf(text, `${path}.${name}`),
  );

test('no key has two texts, of which a customer would read the one that happened to load first', () => {
  const added = jest.spyOn(dictionary, 'addTexts');
  const sources = resolve(__dirname, '..');
  const files = readdirSync(sources, { recursive: true, encoding: 'utf8' });
  for (const file of files.filter((name) => name.endsWith('.fr.ts')))
    jest.requireActual(resolve(sources, file));

  const entries = added.mock.calls.flatMap(([texts, locale = 'fr']) => entriesOf(texts, locale));
  expect(entries.length).toBeGreaterThan(500);
  expect(entries.filter(([key, text]) => dictionary.findText(key) !== text)).toEqual([]);
});
