import type { Environment, EnvsConfig } from '@/core/config/tables/environments';

import { readTables, writeTables } from './tablesText';

const env = (name: string, value: string): Environment => ({
  name,
  config: [{ key: 'basic_ihm_identity_federation', value }],
  uris: ['PROD'],
});
const tablesOf = (...envs: Environment[]): EnvsConfig => ({ envs, uris: [{ name: 'PROD', config: [] }] });
const inForce = tablesOf(env('PROD', 'abc'), env('AP1', 'xyz'));

test('credentials are masked in the text, and back when it is read', () => {
  const text = writeTables(inForce);
  expect(JSON.parse(text)).toEqual(tablesOf(env('PROD', '•••'), env('AP1', '•••')));
  expect(readTables(text, inForce)).toEqual(inForce);
});

test.each([
  ['a typed credential', env('PROD', 'new'), 'new'],
  ['an emptied one', env('PROD', ''), ''],
  ['that of a copied environment', env('AP2', '•••'), 'abc'],
  ['a mask that hides nothing', env('AP2', '•'), ''],
])('%s', (_, edited, value) => {
  expect(readTables(JSON.stringify(tablesOf(edited)), inForce)).toEqual(tablesOf(env(edited.name, value)));
});

test.each(['', 'null', '{"envs":[]}', '{"envs":[{"name":"A"}],"uris":[]}', '{"envs":[],"uris":[3]}'])(
  '"%s" is no table',
  (text) => {
    expect(() => readTables(text, inForce)).toThrow();
  },
);
