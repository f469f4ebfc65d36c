/*
 * Checks which help topics a set of contracts leads to, in what order, and that the built-in help
 * refers to texts that exist. The contracts come from the operator's sample lines and plans.
 */
import { TypeLine } from '@/core/enums';
import type { Contract } from '@/core/types/contract';
import { t } from '@/core/wording/t';

import { addresses } from '../../../operator/people/addresses';
import { boxLine, mobileLine } from '../../../operator/people/lines';
import { plans } from '../../../operator/people/plans';
import { getTypeLinesData } from './contents';

const { CLE4G, FIXE, KUBO4G, MOBILE } = TypeLine;
const box = (plan: keyof typeof plans) =>
  boxLine({ id: plan, plan: plans[plan], age: 1, address: addresses.lyon }).contract;
const mobile = (plan: keyof typeof plans) => mobileLine({ id: plan, plan: plans[plan], age: 1 }).contract;

// Unknown contracts and an empty list both give every topic, but a list with no known kind gives
// none. Both boxes share one topic, so it appears once. The third case lists the box last and
// expects it first, which checks the sorting.
test.each<[string, Contract[] | undefined, TypeLine[]]>([
  ['contracts that are not known yet', undefined, [FIXE, KUBO4G, MOBILE, CLE4G]],
  ['no contract', [], [FIXE, KUBO4G, MOBILE, CLE4G]],
  ['a 5G box and a 4G box', [box('box5G'), box('box4G')], [KUBO4G]],
  [
    'a key, a mobile line and a box',
    [mobile('dataKey'), mobile('mobile20'), box('fibre')],
    [FIXE, MOBILE, CLE4G],
  ],
  ['a line of no known kind', [{ id: '1' }], []],
])('the help for %s', (_, contracts, types) => {
  expect(getTypeLinesData(contracts).map(({ type }) => type)).toEqual(types);
});

test('every text that the built-in help names exists', () => {
  const keys = getTypeLinesData([]).flatMap(({ type, data }) =>
    data
      .flatMap((block) => [block.title, ...block.data.flatMap((item) => [item.title, item.description])])
      .filter(Boolean)
      .map((end) => `modules.assistance.${type}.${end}`),
  );
  // An empty list of keys would let the next check pass without testing anything.
  expect(keys).not.toEqual([]);
  expect(keys.filter((key) => !t(key))).toEqual([]);
});
