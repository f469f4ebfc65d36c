import { dropFailedItems } from '@/core/gateway/failedItems';
import type { GraphClient } from '@/core/gateway/GraphClient';

import { readCustomerContracts } from './customerContracts';

const ended = { id: '1', statut: 'RESILIE' };
const failed = [{ message: 'Indisponible', path: ['consulterContratsSignesPersonne', 'items', 1] }];

test.each([
  ['the whole list', undefined, true],
  ['a list that lacks one that failed', failed, false],
])('%s tells all that a person signed: %s', async (_, errors, areAllSigned) => {
  const data = { consulterContratsSignesPersonne: { items: [ended, null] } };
  const client = { query: async () => dropFailedItems({ data, errors }) } as unknown as GraphClient;
  await expect(readCustomerContracts(client, { idPerson: '1', accessToken: 'at' })).resolves.toEqual({
    contracts: [ended],
    areAllSigned,
  });
});

test('contracts that are no list are a failure, and not a customer without any', async () => {
  const data = { consulterContratsSignesPersonne: { items: {} } };
  const client = { query: async () => ({ data }) } as unknown as GraphClient;
  await expect(readCustomerContracts(client, { idPerson: '1', accessToken: 'at' })).rejects.toMatchObject({
    requestInfo: { subcode: 'CONSULT_CONTRACT_ERROR' },
  });
});
