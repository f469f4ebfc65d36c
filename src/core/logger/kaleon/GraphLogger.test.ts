import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { parse } from 'graphql';
import { of } from 'rxjs';

import { Storage } from '../Storage';
import { GraphLogger, lendLinkClass } from './GraphLogger';

test('its link names each operation, without its variables, and passes it on', async () => {
  lendLinkClass(ApolloLink);
  const storageMethod = new Storage('graph');
  const logger = new GraphLogger({ environnement: 'prod', st: 'Ardex', storageMethod, urlEndpoint: '' });
  const gateway = new ApolloLink(() => of({ data: { me: 'Ana' } }));
  const link = ApolloLink.from([logger.getKaleonGraphLink(), gateway]);
  const client = new ApolloClient({ link, cache: new InMemoryCache(), devtools: { enabled: false } });

  const query = parse('query Person($id: ID) { me(id: $id) }');
  const { data } = await client.query({ query, variables: { id: '0612345678' }, fetchPolicy: 'no-cache' });

  expect(data).toEqual({ me: 'Ana' });
  const [record] = storageMethod.keys().map((key) => storageMethod.getItem(key));
  expect(record).toContain('"message":"Person","details":{"operation":"query"}');
  expect(record).not.toContain('0612345678');
});
