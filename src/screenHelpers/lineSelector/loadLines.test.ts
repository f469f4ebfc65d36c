import { waitFor } from '@testing-library/react-native';
import { runInAction } from 'mobx';

import { MIGRATION_STATUS } from '@/core/enums';
import { getGlobalQuery } from '@/core/gateway/documents/globalQuery';
import { LINE_SELECTOR } from '@/core/gateway/documents/lineSelector';
import { dropFailedItems } from '@/core/gateway/failedItems';
import { graphClientFor } from '@/core/gateway/useGraphClient';
import type { RootStore, Stores } from '@/core/stores';
import { StoreStatus } from '@/core/StoreStatus';
import { operatorStores } from '@/testing/operatorStores';

import { Operator } from '../../../operator/operator';
import { customerNamed } from '../../../operator/people/customers';
import { tokensOf } from '../../../operator/signOn/Tokens';
import { loadLines } from './loadLines';
import type { LinesSettings } from './loadLines';

const claire = '810010';
const leo = '81001003';
const operator = new Operator();
let stores: RootStore;
let lines: Stores['lineSelectoreStore'];

const clientOf = (idPerson: string) => graphClientFor(stores, tokensOf(operator).issue(idPerson).accessToken);

/** Loads as after a sign-in; the global data may be missing. */
async function load(
  idPerson = claire,
  { isGlobal = true, ...settings }: LinesSettings & { isGlobal?: boolean } = {},
) {
  stores.authStore.setIdPersonne(idPerson);
  const client = clientOf(idPerson);
  const { data } = isGlobal
    ? await client.query({ query: getGlobalQuery(false), variables: { id: idPerson } })
    : {};
  stores.globalDataStore.setGlobalData(data);
  operator.journal = [];
  return loadLines({ stores, client, idPerson, globalData: data }, settings);
}

beforeEach(async () => {
  operator.reset();
  stores = await operatorStores(operator);
  lines = stores.lineSelectoreStore;
});

test('the lines come with the global data, and their names with them', async () => {
  await expect(load()).resolves.toBe(true);
  expect(operator.journal.map(({ operation }) => operation)).toEqual([
    'ConsulterPreferencesUtilisateur',
    'SimulateImpactsPU',
  ]);
  expect(lines).toMatchObject({ storeStatus: StoreStatus.ONLINE, currentContractId: '81001001' });
  expect(lines.personalizedContracts).toHaveLength(7);
  expect(stores.homeStore.firstMobileContractId).toBe('81001001');
});

test('without them, the lines are asked for', async () => {
  const onCompleted = jest.fn();
  await expect(load(claire, { isGlobal: false, shouldFetchData: false, onCompleted })).resolves.toBe(true);
  expect(operator.journal.map(({ operation }) => operation)).toEqual([
    'ConsulterPreferencesUtilisateur',
    'LineSelector',
  ]);
  expect(lines.contracts).toHaveLength(7);
  expect(onCompleted).toHaveBeenCalledWith({ consulterPersonne: lines.person });
});

test('an answer that comes after that to a later request changes nothing', async () => {
  await load();
  const client = clientOf(claire);
  let send = () => {};
  const held = new Promise<void>((resolve) => (send = resolve));
  const slow: typeof client = {
    async query(request) {
      const answer = await client.query(request);
      if (request.query === LINE_SELECTOR) await held;
      return answer;
    },
  };
  const request = { stores, idPerson: claire };
  const earlier = loadLines({ ...request, client: slow }, { shouldFetchData: false });
  await waitFor(() => expect(operator.asked('LineSelector')).toMatchObject([{ status: 200 }]));
  const { person } = customerNamed(operator, 'claire');
  person.contratsSignes!.items!.pop();
  await loadLines({ ...request, client }, { shouldFetchData: false });
  send();
  await expect(earlier).resolves.toBe(true);
  expect(lines.contracts).toHaveLength(6);
});

test('a holder sees no line that somebody else lets them use', async () => {
  await load('810120', { isGlobal: false, shouldFetchData: false });
  expect(lines.contracts?.map(({ id }) => id)).toEqual(['81012001']);
});

test('a former customer has the lines that have ended, also without the global data', async () => {
  runInAction(() => (stores.authStore.isCancelledCustomers = true));
  await load('810060', { isGlobal: false, shouldFetchData: false });
  expect(lines.contracts?.map(({ id }) => id)).toEqual(['81006001', '81006002', '81006003']);
});

test.each([
  ['own contracts cannot be read', '810080', true],
  ['lines are all those of somebody else', '810040', false],
])('a person whose %s: whether they lack lines', async (_, idPerson, isLacking) => {
  await load(idPerson, { isGlobal: false, shouldFetchData: false });
  expect(lines).toMatchObject({ storeStatus: StoreStatus.ONLINE, hasFailed: isLacking });
});

test.each([
  ['mobile lines alone', '810020', MIGRATION_STATUS.FAI],
  ['a 5G box', '810030', MIGRATION_STATUS.FNB],
])('the discounts of somebody with %s', async (_, idPerson, ligneMarcheCible) => {
  await load(idPerson);
  expect(operator.asked('SimulateImpactsPU')[0]?.body).toContain(`"ligneMarcheCible":"${ligneMarcheCible}"`);
});

describe('when the operator fails', () => {
  test('to tell the order, the lines stand in the one that was last known', async () => {
    lines.order.chosen.set([leo]);
    operator.switches.turn({ on: 'ConsulterPreferencesUtilisateur', do: 'failing' });
    await expect(load()).resolves.toBe(true);
    expect(lines.lineSelectorListAll[0]?.id).toBe(leo);
  });

  test('to tell the lines, there are none', async () => {
    operator.switches.turn({ on: 'LineSelector', do: 'refusing' });
    const onError = jest.fn();
    await expect(load(claire, { isGlobal: false, onError })).resolves.toBe(false);
    expect(onError).toHaveBeenCalledWith([expect.objectContaining({ message: 'Service indisponible' })]);
    expect(lines.storeStatus).toBe(StoreStatus.ERROR);
  });

  test('to tell something else, somebody without a line has none', async () => {
    await load();
    const client = {
      query: async () => ({
        data: { consulterPersonne: { contratsSignes: { items: [] }, lignes: null } },
        errors: [{ message: 'Service indisponible', path: ['consulterPersonne', 'lignes'] }],
      }),
    } as never;
    await loadLines({ stores, client, idPerson: claire }, { shouldFetchData: false });
    expect(lines).toMatchObject({ hasFailed: false, contracts: [] });
  });

  test('to tell a person’s own lines, those that they use are not taken for all', async () => {
    const client = {
      query: async () => ({
        data: {
          consulterPersonne: { contratsSignes: { items: null }, contratsUtilises: { items: [{ id: leo }] } },
        },
        errors: [{ message: 'Panne', path: ['consulterPersonne', 'contratsSignes', 'items'] }],
      }),
    };
    const query = async () => dropFailedItems(await client.query());
    await loadLines({ stores, client: { query } as never, idPerson: claire }, { shouldFetchData: false });
    expect(lines).toMatchObject({ hasFailed: true, contracts: [{ id: leo }] });
  });

  test('to read one line, it stays, also for whoever looks at it', async () => {
    await load();
    lines.currentContractId = leo;
    const { data } = await clientOf(claire).query({
      query: getGlobalQuery(false),
      variables: { id: claire },
    });
    const items = data?.consulterPersonne?.contratsSignes?.items?.map((line) =>
      line.id === leo ? null : line,
    );
    const errors = [{ message: 'Panne', path: ['consulterPersonne', 'contratsSignes', 'items', 2] }];
    const query = async () =>
      dropFailedItems({ data: { consulterPersonne: { contratsSignes: { items } } }, errors });
    await loadLines({ stores, client: { query } as never, idPerson: claire }, { shouldFetchData: false });
    expect(lines).toMatchObject({ hasFailed: true, contracts: { length: 7 }, currentContractId: leo });
  });

  test.each([null, {}])('with %j in place of the contracts, the known lines stay', async (items) => {
    await load();
    const globalData = { consulterPersonne: { contratsSignes: { items: items as null } } };
    await loadLines({ stores, client: clientOf(claire), idPerson: claire, globalData });
    expect(lines).toMatchObject({ hasFailed: true, contracts: { length: 7 } });
  });
});

describe('a child’s line', () => {
  const offers = (isShort = false) => lines.getListOfAdditionnalOfferChildMode(isShort);
  const labels = (isShort?: boolean) => offers(isShort).map(({ libelleCommercial }) => libelleCommercial);

  test.each([true, false])('is shown the offers made for it (global data: %s)', async (isGlobal) => {
    await load(claire, { isGlobal });
    lines.currentContractId = leo;
    // The blocked plan is no offer for children.
    await lines.loadAdditionalOffers(clientOf(claire), leo);
    expect(labels()).toEqual(['Contrôle parental', 'Blocage des achats']);
    expect(offers()[0]?.short_description).toBe('');
    await lines.fetchOptionsDescriptions(clientOf(claire));
    expect(offers()[0]).toMatchObject({
      idOffre: '12790',
      short_description: 'Filtre les sites et les contenus réservés aux adultes.',
    });
  });

  test('has what can be added before what it has', async () => {
    await load();
    lines.currentContractId = leo;
    const held = ['Déjà là', 'Elle aussi'].map((libelleCommercial, index) => ({
      idOffre: `${index}`,
      categorie: 'ACHATS',
      libelleCommercial,
    }));
    lines.additionalOffers.at(leo).set([...held, { idOffre: '2' }]);
    expect(labels()).toEqual(['Contrôle parental', 'Blocage des achats', 'Déjà là', 'Elle aussi']);
    expect(labels(true)).toHaveLength(3);
    lines.currentContractId = '81001001';
    expect(labels()).not.toContain('Déjà là');
  });

  test('is explained to each person once', () => {
    const { setListConfiguredContractChildMode: explain, removeConfiguredChildMode: forget } = lines;
    explain(leo);
    stores.authStore.setIdPersonne(claire);
    expect(lines.hasConfiguredContractChildMode(leo)).toBe(false);
    explain(leo);
    explain(leo);
    expect([...lines._configuredChildModeList]).toEqual([[claire, [leo]]]);
    stores.authStore.setIdPersonne('810020');
    expect(lines.hasConfiguredContractChildMode(leo)).toBe(false);
    stores.authStore.setIdPersonne(claire);
    forget(leo);
    expect(lines._configuredChildModeList.size).toBe(0);
  });
});

test('articles stay when newer ones cannot be read', async () => {
  const items = [{ title: 'Son premier mobile' }];
  const { articlesChildMode: articles, fetchContentEditorArticles } = lines;
  const get = jest.fn(async () => ({ data: { articles: { items } } }));
  const read = () => fetchContentEditorArticles({ get } as never);
  await read();
  get.mockRejectedValueOnce(new Error('No answer'));
  await read();
  expect([articles.hasFailed, articles.value]).toEqual([true, items]);
  get.mockResolvedValueOnce({ data: {} } as never);
  await read();
  expect(articles.value).toEqual([]);
});
