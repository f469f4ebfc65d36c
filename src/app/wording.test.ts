import { readdirSync } from 'node:fs';
import { relative, resolve } from 'node:path';

import escapeRegExp from 'lodash/escapeRegExp';
import memoize from 'lodash/memoize';

import * as dictionary from '@/core/wording/dictionary';
import type { Texts } from '@/core/wording/dictionary';
import { askedKeys, unknownPart } from '@/testing/askedKeys';
import type { AskedKey } from '@/testing/askedKeys';

const sources = resolve(__dirname, '..');
const files = readdirSync(sources, { recursive: true, encoding: 'utf8' });

const entriesOf = (texts: Texts, path: string): [string, string][] =>
  Object.entries(texts).flatMap(([name, text]) =>
    typeof text === 'string' ? [[`${path}.${name}`, text]] : entriesOf(text, `${path}.${name}`),
  );

test('a key stands in one dictionary: what several features need is in the shared one', () => {
  const added = jest.spyOn(dictionary, 'addTexts');
  for (const file of files.filter((name) => name.endsWith('.fr.ts')))
    jest.requireActual(resolve(sources, file));

  const keys = added.mock.calls.flatMap(([texts, locale = 'fr']) =>
    entriesOf(texts, locale).map(([key]) => key),
  );
  expect(keys.length).toBeGreaterThan(500);
  expect(keys.filter((key, place) => keys.indexOf(key) !== place)).toEqual([]);
  // Whichever of the two loads first would hide the other.
  const groups = new Set(
    keys.flatMap((key) => key.split('.').map((_, end, names) => names.slice(0, end).join('.'))),
  );
  expect(keys.filter((key) => groups.has(key))).toEqual([]);
});

/** The keys that a module brings when nothing else of the application has loaded. */
const keysLoadedBy = memoize((module: string) => {
  let keys: string[] = [];
  jest.isolateModules(() => {
    const added = jest.spyOn(jest.requireActual<typeof dictionary>('@/core/wording/dictionary'), 'addTexts');
    jest.requireActual(module);
    keys = added.mock.calls.flatMap(([texts]) => entriesOf(texts, '').map(([key]) => key));
  });
  // A package's `t` puts the package's name before each key.
  const ofPackage = keys.filter((key) => key.startsWith('.packages.'));
  return (ofPackage.length > 0 ? ofPackage : keys).map((key) => key.replace(/^\.(packages\.[^.]+\.)?/, ''));
});

function hasText({ key, wordings }: AskedKey): boolean {
  const pattern = new RegExp(`^${key.split(unknownPart).map(escapeRegExp).join('.*')}$`);
  return wordings.some((module) => keysLoadedBy(module).some((known) => pattern.test(known)));
}

test('every key that a file asks for has its text in the wording that this file imports', () => {
  // These two only hand on the keys of others.
  const code = files.filter((name) => /(?<!\.test|createWording|wording.t)\.tsx?$/.test(name));
  const asked = askedKeys(
    sources,
    code.map((name) => resolve(sources, name)),
  );

  expect(asked.length).toBeGreaterThan(1500);
  const missing = asked.filter((one) => !hasText(one));
  expect(missing.map(({ file, key }) => `${relative(sources, file)}: ${key}`)).toEqual([]);
}, 240_000);
