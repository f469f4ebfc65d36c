import type { GraphClient } from '@/core/gateway/GraphClient';
import type { RootStore } from '@/core/stores';

import { detailRequests } from './details';

test('a SIM card of which the operator says nothing still has its number', async () => {
  const client = { query: async () => ({ data: { consulterSim: null } }) } as unknown as GraphClient;
  const contract = { id: '1', equipementsMobiles: { cartesSim: [{ iccid: '8933' }] } };
  const card = await detailRequests.simList(contract, { client, stores: {} as RootStore });
  expect(card).toEqual({ contractId: '1', iccid: '8933' });
});
