import { createApp } from '../app';
import { Operator } from '../operator';
import { customerNamed } from '../people/customers';
import { tokensOf } from '../signOn/Tokens';

const operator = new Operator();
const app = createApp(operator);
beforeEach(() => operator.reset());

async function ask(idPersonne: string | null, query: string, variables = {}) {
  const token = idPersonne && tokensOf(operator).issue(idPersonne).accessToken;
  const response = await app.request('/@api.valmorin.example/graphql', {
    method: 'POST',
    headers: { Authorization: `Bearer ${token}` },
    body: JSON.stringify({ operationName: 'Test', query: `query Test${query}`, variables }),
  });
  return { status: response.status, ...((await response.json()) as { data: unknown; errors?: unknown[] }) };
}

const contracts = (kind: string, id: string) => `{ ${kind}(id: "${id}") { items { id } } }`;

test('everybody may ask whether the gateway is up, and nothing else', async () => {
  expect(await ask(null, '{ __typename }')).toEqual({ status: 200, data: { __typename: 'Query' } });
  expect(await ask(null, contracts('consulterContratsSignesPersonne', '810010'))).toMatchObject({
    status: 401,
  });
});

test('an access token expires after an hour', async () => {
  const { accessToken } = tokensOf(operator).issue('810020');
  const now = Date.now();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now + 3_600_001);
  expect(tokensOf(operator).personBehind(accessToken)).toBeUndefined();
  clock.mockRestore();
});

test('nobody reads somebody else’s contracts', async () => {
  const { data, errors } = await ask('810020', contracts('consulterContratsSignesPersonne', '810010'));
  expect([data, errors]).toEqual([null, [expect.objectContaining({ message: 'Accès refusé' })]]);
});

test.each([
  ['thomas', 'who is asked to', true],
  ['hugo', 'whom nobody asked', false],
])('%s, %s, chooses a new login without a code: %s', async (name, _, isDone) => {
  const { idPersonne, idIdentite } = customerNamed(operator, name);
  const identifiantAcces = {
    context: 'PERSONNALISATION_LOGIN',
    login: 'new@mail.example',
    motPasse: 'Grand-Large7',
    numero: '0639980000',
  };
  const order = `($body: Body) { commandeGestionIdentite(idIdentite: "${idIdentite}", body: $body) { commande { id } } }`;
  expect(!(await ask(idPersonne, order, { body: { identifiantAcces } })).errors).toBe(isDone);
});

test.each([
  ['a delegated user', '810040', 2],
  ['a holder whose own contracts fail', '810080', 1],
])('%s is answered the contracts that they use alone', async (_, id, count) => {
  expect(await ask(id, contracts('consulterContratsSignesPersonne', id))).toMatchObject({ data: null });
  const { data } = await ask(id, contracts('consulterContratsUtilisesPersonne', id));
  expect(data).toMatchObject({ consulterContratsUtilisesPersonne: { items: { length: count } } });
});

test('the order of lines is remembered until the operator forgets', async () => {
  const read =
    '{ PREFERENCES_UTILISATEUR_consulterPreferencesUtilisateur(idPersonne: "810010") { ordreContrats } }';
  const write = `($body: Order) {
    PREFERENCES_UTILISATEUR_modifierPreferencesUtilisateur(idPersonne: "810010", body: $body) { status }
  }`;
  await ask('810010', write, { body: { ordreContrats: ['81001004'] } });
  const orderIs = (ordreContrats: string[]) => ({
    data: { PREFERENCES_UTILISATEUR_consulterPreferencesUtilisateur: { ordreContrats } },
  });
  expect(await ask('810010', read)).toMatchObject(orderIs(['81001004']));
  operator.reset();
  expect(await ask('810010', read)).toMatchObject(orderIs([]));
});

test('an operation answers in part, or not at all, when it is told to', async () => {
  const query = contracts('consulterContratsSignesPersonne', '810020');
  operator.switches.turn({ on: 'Test', do: 'partial' });
  expect(await ask('810020', query)).toMatchObject({ data: expect.any(Object), errors: { length: 1 } });
  operator.switches.turn({ on: 'Test', do: 'refusing' });
  expect(await ask('810020', query)).toMatchObject({ data: null, errors: { length: 1 } });
});
