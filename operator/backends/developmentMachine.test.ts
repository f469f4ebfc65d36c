import { createApp } from '../app';
import { Operator } from '../operator';

const app = createApp(new Operator());
const machine = '/@local.valmorin.example';

test('developers are answered the data of the account that they choose, without a token', async () => {
  const { accounts } = (await (await app.request(`${machine}/accounts`)).json()) as { accounts: object[] };
  expect(accounts).toContainEqual({
    label: 'Atelier Marchetti',
    login: 'sofia@mail.example',
    idPersonne: '810030',
    scope: 'sofia',
  });
  const answer = await app.request(`${machine}/graphql`, {
    method: 'POST',
    headers: { 'X-Stubs-Scope': 'sofia' },
    body: JSON.stringify({ query: '{ consulterPersonne(id: "810030") { raisonSociale } }' }),
  });
  expect(await answer.json()).toEqual({
    data: { consulterPersonne: { raisonSociale: 'Atelier Marchetti' } },
  });
});
