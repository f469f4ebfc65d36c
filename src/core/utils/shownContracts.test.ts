/*
 * Checks which contracts a person is shown after a new load in which the gateway may have failed
 * for some. Each case goes through `dropFailedItems` first, since `withShownContracts` relies on
 * the failures noted there to tell a lost line from one that is gone.
 */
import { dropFailedItems } from '@/core/gateway/failedItems';
import type { Person } from '@/core/types/person';

import { concatContract } from './contracts';
import { hasLostContracts, withShownContracts } from './shownContracts';

/**
 * A null id stands for an item that the gateway couldn't read.
 */
const list = (...ids: (string | null)[]) =>
  ({ items: ids.map((id) => id && { id }) }) as Person['contratsSignes'];
const signed = { contratsSignes: list('A', 'B') };
const used = { contratsUtilises: list('C', 'D') };

// What was read comes first and known lines fill in after it, hence "BA". A failure among used
// contracts doesn't count once there are signed ones.
test.each<[string, Person, (string | number)[], Person | undefined, string, boolean]>([
  ['also uses a line', { ...signed, ...used }, [], undefined, 'AB', false],
  ['used one, which failed', { ...signed, contratsUtilises: null }, ['contratsUtilises'], used, 'AB', false],
  ['gave one away', { contratsSignes: list('A') }, [], signed, 'A', false],
  ['lacks one', { contratsSignes: list(null, 'B') }, ['contratsSignes', 'items', 0], signed, 'BA', true],
  ['lacks their own', { ...used, contratsSignes: null }, ['contratsSignes'], signed, 'AB', true],
  ['never had them read', { ...used, contratsSignes: null }, ['contratsSignes'], undefined, 'CD', true],
  [
    'lacks a used one',
    { contratsUtilises: list('C', null) },
    ['contratsUtilises', 'items', 1],
    used,
    'CD',
    true,
  ],
])('the lines of somebody who %s', (_, answered, path, known, ids, isLacking) => {
  const errors = path.length > 0 ? [{ message: 'Indisponible', path }] : undefined;
  const person = withShownContracts(dropFailedItems({ data: answered, errors }).data!, known);
  expect(concatContract(person).map(({ id }) => id)).toEqual([...ids]);
  expect(hasLostContracts(person)).toBe(isLacking);
});
