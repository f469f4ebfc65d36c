/*
 * Sends the same get and post twice: first while the operator answers normally, then with the host
 * switched to captive. The first pass shows that the address works under either set of headers, so
 * a later refusal can only come from the page.
 */
import axios from 'axios';

import { answerFetch } from '@/testing/answerFetch';

import { Operator } from '../../../operator/operator';
import { createHttpClient } from './httpClient';

const api = 'https://api.valmorin.example/identites/recherche?email=a@mail.example&nom=A';

test.each([
  ['nobody asked for', undefined, 'refused'],
  ['was asked for', { Accept: 'text/html' }, 'taken'],
])("a public Wi-Fi's page that %s is %3$s", async (_, headers, end) => {
  const operator = new Operator();
  answerFetch(operator);
  Object.assign(axios.defaults, { adapter: 'fetch', baseURL: 'http://localhost' });
  const client = createHttpClient();
  await expect(client.get(api, { headers })).resolves.toMatchObject({ data: { statut: false } });
  operator.switches.turn({ on: 'api.valmorin.example', do: 'captive' });
  // Both outcomes become words, so a rejected request doesn't end the test before the other is
  // known.
  const outcomes = [client.get(api, { headers }), client.post(api, {}, { headers })].map((sent) =>
    sent.then(
      () => 'taken',
      () => 'refused',
    ),
  );
  expect(await Promise.all(outcomes)).toEqual([end, end]);
});
