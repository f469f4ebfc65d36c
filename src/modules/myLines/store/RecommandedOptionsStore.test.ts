import { graphClientFor } from '@/core/gateway/useGraphClient';
import type { RootStore } from '@/core/stores';
import { StoreStatus } from '@/core/StoreStatus';
import { fetchAdditionalOffers } from '@/screenHelpers/lineSelector/fetchAdditionalOffers';
import { operatorStores } from '@/testing/operatorStores';

import { Operator } from '../../../../operator/operator';
import { tokensOf } from '../../../../operator/signOn/Tokens';
import type { RecommandedOptionsStore } from './RecommandedOptionsStore';

const claire = '810010';
const [mine, marcs, box] = ['81001001', '81001002', '81001004'] as const;
const operator = new Operator();
let stores: RootStore;
let options: RecommandedOptionsStore;

const client = () => graphClientFor(stores, tokensOf(operator).issue(claire).accessToken);
const askMobile = (id: string) =>
  options.fetchAllMobileRecommendedOptions(client(), id, undefined, fetchAdditionalOffers, stores.kaleon);
const labels = () =>
  options.allMobileOptions.map((option) => {
    const { libelle, libelleCommercial } = option as Record<string, unknown>;
    return libelle ?? libelleCommercial;
  });

beforeEach(async () => {
  operator.reset();
  stores = await operatorStores(operator);
  options = stores.recommandedOptionsStore;
});

test('a line’s partner services come before its options; bonuses stand apart', async () => {
  await askMobile(mine);
  expect(labels()).toEqual(['Cinéma à la carte', '20 Go en plus', 'Protection en ligne']);
  expect(options.allMobileAdvantages.map(({ libelleCommercial }) => libelleCommercial)).toEqual([
    'Messagerie visuelle',
    'Bonus cinéma',
  ]);
});

test('no line is shown with the options of the one before it', async () => {
  await askMobile(mine);
  await askMobile(marcs);
  expect(labels()).toEqual([]);

  await options.fetchAllFixRecommendedOptions(client(), box, stores.kaleon);
  expect(options.allFixOptions).toHaveLength(4);
  operator.switches.turn({ on: 'ConsulterOptionsFixes', do: 'refusing' });
  await options.fetchAllFixRecommendedOptions(client(), box, stores.kaleon);
  expect(options.allFixOptions).toBeUndefined();
  expect(stores.kaleon.traceError).toHaveBeenCalledWith(
    expect.anything(),
    'fetchFixOptions from RecommandedOptionsStore',
  );
});

test('a line that fails leaves no answer under way for the next one', async () => {
  const failing = { query: () => Promise.reject(new Error('No answer')) };
  let isAnswered = false;
  const fetchSlowly = async () => {
    await new Promise((resolve) => setTimeout(resolve, 50));
    isAnswered = true;
    return { data: {} };
  };
  await expect(
    options.fetchAllMobileRecommendedOptions(failing, mine, undefined, fetchSlowly, stores.kaleon),
  ).rejects.toThrow('No answer');
  expect(isAnswered).toBe(true);
});

test('once every line was gone through, nothing is asked until the next person comes', async () => {
  options.addContractOptionsToFetchedMapping(mine, [], [], 0, 0);
  options.setStoreStatus(StoreStatus.ONLINE);
  operator.journal = [];
  await askMobile(mine);
  expect(operator.journal).toEqual([]);
  await stores.resetUserInfo();
  expect(options).toMatchObject({ storeStatus: StoreStatus.OFFLINE, contractAdvantagesFetchedMapping: [] });
});
