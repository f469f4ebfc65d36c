/*
 * Sends a query through the logger's link and a second link that answers it, then reads the record
 * from the storage. The ID stands only in the variables, so finding it in the record would mean
 * that they were written too.
 */
import { createGraphClient } from '@/core/gateway/createGraphClient';
import { graphDocument } from '@/core/gateway/graphDocument';

import { Storage } from '../Storage';
import { GraphLogger } from './GraphLogger';

test('its link names each operation, without its variables, and passes it on', async () => {
  const storageMethod = new Storage('graph');
  const logger = new GraphLogger({ environnement: 'prod', st: 'Ardex', storageMethod, urlEndpoint: '' });
  const client = createGraphClient([logger.getKaleonGraphLink(), async () => ({ data: { me: 'Ana' } })]);

  const query = graphDocument('query Person($id: ID) { me(id: $id) }');
  const { data } = await client.query({ query, variables: { id: '0612345678' } });

  expect(data).toEqual({ me: 'Ana' });
  // Queuing writes the record at once, and sending waits a second, so it can still be read here.
  const [record] = storageMethod.keys().map((key) => storageMethod.getItem(key));
  expect(record).toContain('"message":"Person","details":{"operation":"query"}');
  expect(record).not.toContain('0612345678');
});
