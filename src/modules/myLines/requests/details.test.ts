/*
 * Checks how the detail requests treat answers that are empty, partial or failed, with a fake
 * client in place of the gateway. Each case passes a contract and only as much of the stores as it
 * sets up, then looks at what the promise resolves to or rejects with. Several cases come in pairs
 * that share the same null value: without an error it leads to a fallback, and with an error on
 * its path it leads to a rejection.
 */
import { dropFailedItems } from '@/core/gateway/failedItems';
import type { GraphAnswer, GraphClient, GraphError } from '@/core/gateway/GraphClient';
import type { RootStore } from '@/core/stores';

import { detailRequests } from './details';

/**
 * Every query gets the same answer, whatever its variables, after dropFailedItems has handled it.
 * The mock is returned beside the client so that a test can check whether it was called.
 */
const answering = (answer: GraphAnswer<object>) => {
  const query = jest.fn(async () => dropFailedItems(answer));
  return { query, client: { query } as unknown as GraphClient };
};

test('a SIM card of which the operator says nothing still has its number', async () => {
  const { client } = answering({ data: { consulterSim: null } });
  const contract = { id: '1', equipementsMobiles: { cartesSim: [{ iccid: '8933' }] } };
  const card = await detailRequests.simList(contract, { client, stores: {} as RootStore });
  expect(card).toEqual({ contractId: '1', iccid: '8933' });
});

describe('whether a plan can be changed', () => {
  const root = 'consulterEligibiliteMaintenanceOffres';
  // The data is the same in both tests; only the errors decide whether the null is silence or a
  // failure.
  const ask = (errors?: GraphError[]) =>
    detailRequests.packageChangeEligibility(
      { id: '1', typeLigne: 'MOBILE' },
      {
        ...answering({ data: { [root]: { eligible: null, messages: [] } }, errors }),
        stores: {} as RootStore,
      },
    );

  test('has a reason for the customer where the operator does not say it', async () => {
    // toMatchObject also compares the length of arrays, so exactly one message is expected
    // although the operator sent none.
    await expect(ask()).resolves.toMatchObject({
      [root]: { eligible: false, messages: [expect.anything()] },
    });
  });

  test('is unknown where that failed, and no new reason hides what was known', async () => {
    await expect(ask([{ message: 'Panne', path: [root, 'eligible'] }])).rejects.toThrow('Panne');
  });
});

describe('who uses a line', () => {
  const line = { id: '1', numeroTel: '+33639980101' };
  const utilisateur = { nom: 'Fontanel', prenom: 'Claire' };
  const storesWith = (idPointAcces?: string) => {
    // The stored item has no contract id, so the phone number is what it shares with the line.
    const items = [{ numeroTel: line.numeroTel, utilisateur, idPointAcces }];
    return { myLinesStore: { data: { lignes: { items } } } } as RootStore;
  };

  test('is known already where the operator tells nothing new', async () => {
    // The answer holds no user, so the expected one can only come from the store.
    const { client } = answering({ data: { consulterLigne: { utilisateur: null } } });
    await expect(detailRequests.userLine(line, { client, stores: storesWith('PA1') })).resolves.toEqual(
      utilisateur,
    );
  });

  test('is not asked for a line without an access point', async () => {
    const { client, query } = answering({});
    await expect(detailRequests.userLine(line, { client, stores: storesWith() })).resolves.toEqual(
      utilisateur,
    );
    // The right user alone would not prove this, since the store would supply it after a request
    // too.
    expect(query).not.toHaveBeenCalled();
  });
});

describe('what can be bought for a line', () => {
  // Every toggle reads as active, whichever is asked for.
  const stores = {
    benchStore: {},
    distantConfigStore: { isToggleActive: () => true },
  } as unknown as RootStore;
  const ask = (answer: GraphAnswer<object>) =>
    detailRequests.rechargesDataAchetables(
      { id: '1', typeLigne: 'MOBILE' },
      { client: answering(answer).client, stores },
    );
  const data = {
    consulterRechargesDataAchetables: { boostData: { boostEnCours: true }, rechargesAchetables: null },
  };

  test('is nothing without a list', async () => {
    // The boost data is in the answer but not expected in the result: toEqual would fail if it
    // were passed on with a value.
    await expect(ask({ data })).resolves.toEqual({ rechargeData: [] });
  });

  test('is unknown where the list failed', async () => {
    const path = ['consulterRechargesDataAchetables', 'rechargesAchetables'];
    await expect(ask({ data, errors: [{ message: 'Panne', path }] })).rejects.toThrow('Panne');
  });
});

// The first row has a usable true and must be refused for its errors alone; the second has no
// errors and must be refused for its null.
test.each([
  ['that comes with errors', true, [{ message: 'Panne' }]],
  ['without a word on it', null, undefined],
])('an answer %s lets no line pass to another user', async (_, eligible, errors) => {
  const { client } = answering({ data: { consulterEligibiliteChangementUtilisateur: { eligible } }, errors });
  const asked = detailRequests.isEligibleToChangeUser({ id: '1' }, { client, stores: {} as RootStore });
  await expect(asked).rejects.toThrow();
});
