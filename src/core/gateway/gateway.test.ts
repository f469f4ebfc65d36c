import { FetchError } from 'expo/src/winter/fetch/FetchErrors';

import { stubbedEnvsConfig } from '@/core/config/environments';
import { environments } from '@/core/config/tables/environments';
import { EnvStore } from '@/core/session/EnvStore';
import { SignOuts } from '@/core/session/SignOuts';
import type { RootStore } from '@/core/stores';
import { answerFetch } from '@/testing/answerFetch';

import { Operator } from '../../../operator/operator';
import { tokensOf } from '../../../operator/signOn/Tokens';
import { CONSULTER_CONTRAT } from './documents/contracts';
import { getGlobalQuery } from './documents/globalQuery';
import { MODIFIER_PREFERENCES_UTILISATEUR } from './documents/lineSelector';
import { graphDocument } from './graphDocument';
import type { GraphLink } from './GraphLink';
import { GraphQLErrorsSingleton } from './GraphQLErrorsSingleton';
import { graphClientFor } from './useGraphClient';

const claire = '810010';
const gateway = 'https://api.valmorin.example/graphql';
const operator = new Operator();
const passOn: GraphLink = (operation, forward) => forward(operation);
const root = {
  appFlowStore: { isSecuringAuthStart: false },
  authStore: { authToken: '' },
  kaleon: { graphInstanceLogger: { getKaleonGraphLink: () => passOn } },
  envStore: new EnvStore(),
  signOuts: new SignOuts(),
} as unknown as RootStore;
const lastError = () => GraphQLErrorsSingleton.getInstance().getGraphQLError;

const tokenOf = (idPerson: string) => tokensOf(operator).issue(idPerson).accessToken;
const clientOf = (idPerson: string) => graphClientFor(root, tokenOf(idPerson));
const asked = (operation: string) => operator.journal.filter((entry) => entry.operation === operation);

const contractsOf = (userId: string) => ({ query: CONSULTER_CONTRAT, variables: { userId } });
const orderLines = {
  query: MODIFIER_PREFERENCES_UTILISATEUR,
  variables: { idPersonne: claire, ordreContrats: ['1'], body: { ordreContrats: ['1'] } },
};

beforeEach(() => {
  operator.reset();
  answerFetch(operator);
  GraphQLErrorsSingleton.getInstance().resetGraphQLError();
});
afterEach(() => (stubbedEnvsConfig.value = null));

test('the request about a person is answered in full', async () => {
  const { data, errors } = await clientOf(claire).query({
    query: getGlobalQuery(false),
    variables: { id: claire, isQuillonCCCEnabled: true },
  });
  expect(errors).toBeUndefined();
  expect(data?.consulterPersonne).toMatchObject({
    prenom: 'Claire',
    contratsSignes: { items: { length: 7 } },
  });
  expect(Object.keys(data!)).toEqual([
    'consulterEligibiliteFibre',
    'consulterPersonne',
    'getFeatureToggles',
    'consulterAvantagesAbonnementsPersonne',
    'consulterContratsUtilisesPersonne',
    'consulterEligibiliteChangementCoordonneesMailContact',
  ]);
});

test.each([
  ['current customers', false, "(statut != 'RESILIE')"],
  ['former customers', true, "(statut = 'RESILIE')"],
])('it asks for the contracts of %s in the words of the gateway', async (_, isCancelled, status) => {
  await clientOf(claire).query({ query: getGlobalQuery(isCancelled), variables: { id: claire } });
  const { query } = JSON.parse(asked('Global')[0]!.body) as { query: string };
  const filters = [...query.matchAll(/items @SPL\(query: """\n?([^"]*?)\s*"""\)/g)].map(([, text]) =>
    text!.split('\n').map((line) => line.trim()),
  );
  const filter = [
    status,
    'AND',
    '(',
    '(abonnement.offreDataMobile = null)',
    'OR',
    '(abonnement.offreDataMobile = false)',
    'OR',
    '(contratsAppaireDataPartagee = null)',
    ')',
  ];
  expect(filters).toEqual([filter, filter]);
});

test('what fails stands beside what is answered, and leaves its text', async () => {
  operator.switches.turn({ on: 'ConsulterContrat', do: 'partial' });
  const { data, errors } = await clientOf(claire).query(contractsOf(claire));
  expect(data?.consulterContratsSignesPersonne?.items).toHaveLength(7);
  expect(errors).toHaveLength(1);
  expect(lastError()).toBe(
    '☸️  [GraphQL] INTERNAL_ERROR: Operation ConsulterContrat: Service indisponible @ ()',
  );
});

test.each([
  ['the token of the client', {}, { authorization: 'Bearer own' }],
  ['another token', { accessToken: 'new' }, { authorization: 'Bearer new' }],
  ['no token', { noToken: true }, { authorization: undefined }],
  ['its own headers', { headers: { 'X-Source': 'me', 'X-Page': '2' } }, { 'x-page': '2' }],
])('an operation goes with %s', async (_, context, expected) => {
  await graphClientFor(root, 'own')
    .query({ ...contractsOf(claire), context })
    .catch(() => {});
  const { headers } = asked('ConsulterContrat')[0]!;
  expect({ authorization: undefined, ...headers }).toMatchObject({
    'x-source': 'ARDEX',
    'x-graphql-scope': 'TARN_CARE@0.0.46',
    ...expected,
  });
});

test('an environment without a scope names none, and its address is read anew for each request', async () => {
  const client = clientOf(claire);
  await client.query(contractsOf(claire));
  const config = [{ key: 'api_graphql_base' as const, value: 'https://local.valmorin.example/graphql' }];
  stubbedEnvsConfig.value = { ...environments, envs: [{ ...environments.envs[0]!, config }] };
  root.envStore.setStubsScope('claire');
  await client.query(contractsOf(claire));
  root.envStore.reset();
  const [before, after] = asked('ConsulterContrat');
  expect([before!.host, after!.host]).toEqual(['api.valmorin.example', 'local.valmorin.example']);
  expect(after!.headers).toMatchObject({ 'x-stubs-scope': 'claire' });
  expect(after!.headers).not.toHaveProperty('x-graphql-scope');
});

describe('without an answer', () => {
  const network = jest.fn<Promise<Response>, Parameters<typeof fetch>>();
  beforeEach(() => {
    jest.useFakeTimers();
    globalThis.fetch = network.mockReset();
  });
  afterEach(() => jest.useRealTimers());

  const failed = async (answer: Promise<unknown>) => {
    const failure = answer.then(
      () => undefined,
      (error: Error) => error,
    );
    await jest.advanceTimersByTimeAsync(60_000);
    return failure;
  };
  const busy = async () => new Response('{}', { status: 503 });

  test.each([
    [
      'a request is repeated when the network fails',
      contractsOf(claire),
      async () => Promise.reject(new TypeError('Failed to fetch')),
      3,
    ],
    [
      'and when it fails on a phone',
      contractsOf(claire),
      async () => Promise.reject(FetchError.createFromError(new Error('Connection reset'))),
      3,
    ],
    ['a request is repeated when the gateway is busy', contractsOf(claire), busy, 3],
    [
      'a request that the gateway refuses is not',
      contractsOf(claire),
      async () => new Response('{}', { status: 401 }),
      1,
    ],
    [
      'nobody is asked again after the longest wait',
      contractsOf(claire),
      () => new Promise<Response>(() => {}),
      1,
    ],
    ['a change is sent once', orderLines, busy, 1],
  ])('%s', async (_, request, answer, times) => {
    network.mockImplementation(answer);
    const client = clientOf(claire);
    expect(await failed(client.query<unknown, object>(request))).toBeInstanceOf(Error);
    expect(network).toHaveBeenCalledTimes(times);
  });

  test('a request that takes too long is ended', async () => {
    network.mockReturnValue(new Promise(() => {}));
    await failed(clientOf(claire).query(contractsOf(claire)));
    expect(network.mock.lastCall?.[1]?.signal?.aborted).toBe(true);
  });

  test.each([
    ['the page of a public Wi-Fi', '<html>Bienvenue</html>'],
    ['a record of something else', '{"token":"k3pt"}'],
    ['nothing', 'null'],
  ])('%s is no answer', async (_, body) => {
    network.mockImplementation(async () => new Response(body));
    const failure = await failed(clientOf(claire).query(contractsOf(claire)));
    expect(failure).toMatchObject({ statusCode: 200 });
    expect(network).toHaveBeenCalledTimes(1);
    expect(lastError()).not.toContain('k3pt');
  });

  test('the text of the failure names the host, and no answer', async () => {
    network.mockImplementation(async () => new Response('{"token":"k3pt"}', { status: 500 }));
    await failed(clientOf(claire).query(contractsOf(claire)));
    expect(lastError()).toMatch(
      new RegExp(
        `^☸️  \\[GraphQL\\] Operation ConsulterContrat Network Error: {.*500.*} \\| Is host <${gateway}> unreachable\\?$`,
      ),
    );
    expect(lastError()).not.toContain('k3pt');
  });
});

test('variables that a document does not declare are sent too', async () => {
  const { data } = await clientOf(claire).query(orderLines);
  expect(data).toEqual({ PREFERENCES_UTILISATEUR_modifierPreferencesUtilisateur: { status: true } });
  const { variables } = JSON.parse(asked('ModifierPreferencesUtilisateur')[0]!.body) as {
    variables: unknown;
  };
  expect(variables).toEqual(orderLines.variables);
});

test('after a sign-out a client hears no answer and asks no more', async () => {
  const client = clientOf(claire);
  const nobodys = graphClientFor(root, '');
  const late = client.query(contractsOf(claire));
  await root.signOuts.begin(async () => {});
  await expect(late).rejects.toThrow('after the sign-out');

  operator.journal = [];
  await expect(client.query(contractsOf(claire))).rejects.toThrow('after the sign-out');
  expect(operator.journal).toEqual([]);
  await expect(nobodys.query({ query: graphDocument('{ __typename }') })).resolves.toBeDefined();
});

describe('a request that meets the end of its token', () => {
  afterEach(() => Object.assign(root.authStore, { authToken: '' }));

  test.each([
    ['is sent again with the one of the renewed session', 'expired', {}, [401, 200]],
    ['is refused when it brought a token of its own', 'expired', { accessToken: 'another' }, [401]],
  ])('%s', async (_, token, context, statuses) => {
    root.authStore.authToken = token;
    const answer = graphClientFor(root).query({ ...orderLines, context });
    root.authStore.authToken = tokenOf(claire);
    await answer.catch(() => {});
    expect(operator.journal.map(({ status }) => status)).toEqual(statuses);
  });
});
