import { graphClientFor } from '@/core/gateway/useGraphClient';
import type { RootStore } from '@/core/stores';
import { operatorStores } from '@/testing/operatorStores';

import { Operator } from '../../../../operator/operator';
import { customerNamed } from '../../../../operator/people/customers';
import { tokensOf } from '../../../../operator/signOn/Tokens';
import { expectedAdvantages } from '../rules';

const [mine, marcs, box, box4G] = ['81001001', '81001002', '81001004', '81001005'] as const;
const offers = ['20 Go en plus', 'Protection en ligne', 'Messagerie visuelle', 'Bonus cinéma'];
const operator = new Operator();
let stores: RootStore;

const contractOf = (id: string) =>
  customerNamed(operator, 'claire').person.contratsSignes!.items!.find((line) => line.id === id)!;
/** Asks about a line, and gives what is then known of it. */
async function load(id: string) {
  const { recommandedOptionsStore: store } = stores;
  await store.load(graphClientFor(stores, tokensOf(operator).issue('810010').accessToken), {
    ...contractOf(id),
    id,
  });
  const { hasFailed, value } = store.contractAdvantagesFetchedMapping.at(id);
  return { hasFailed, labels: value?.map(({ libelleCommercial }) => libelleCommercial) };
}

beforeEach(async () => {
  operator.reset();
  stores = await operatorStores(operator);
});

test.each([
  [mine, ['Cinéma à la carte', ...offers]],
  [marcs, ['Messagerie visuelle']],
  [box, ['Bouquet famille', 'Appels vers les mobiles', 'Présentation du numéro', "Renvoi d'appel"]],
  [box4G, []],
])('line %s has %j beside its plan', async (id, labels) => {
  expect(await load(id)).toEqual({ hasFailed: false, labels });
  // While they are awaited, the contract tells how many places to keep.
  expect(expectedAdvantages(contractOf(id))).toHaveLength(labels.length);
});

test.each([
  ['PartenairePaiementFacturesOperateur', offers],
  ['ConsulterProduit', offers],
  ['OffresAdditionnelles', ['Cinéma à la carte']],
])('without an answer to %s, the others are there', async (operation, labels) => {
  operator.switches.turn({ on: operation, do: 'refusing' });
  expect(await load(mine)).toEqual({ hasFailed: true, labels });
  // Another line has nothing to do with that.
  expect(await load(box)).toMatchObject({ hasFailed: false });
  operator.switches.reset();
  expect(await load(mine)).toEqual({ hasFailed: false, labels: ['Cinéma à la carte', ...offers] });
});
