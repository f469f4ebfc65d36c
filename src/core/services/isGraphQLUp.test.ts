import { stubbedEnvsConfig } from '@/core/config/environments';
import { environments } from '@/core/config/tables/environments';

import { createApp } from '../../../operator/app';
import type { JournalEntry } from '../../../operator/journal';
import { Operator } from '../../../operator/operator';
import { graphQlStatus, isGraphQLUp } from './isGraphQLUp';

const operator = new Operator();
const app = createApp(operator);

/** Answers requests in the operator's place, or lets it answer. */
const network = jest.fn<Promise<Response>, Parameters<typeof fetch>>();

beforeEach(() => {
  operator.reset();
  stubbedEnvsConfig.value = null;
  globalThis.fetch = network;
  network.mockImplementation(async (url, init) => app.request(url, init));
});

const asked = () => operator.journal[0] as JournalEntry;

test('asks the gateway of the environment without signing in', async () => {
  expect(await isGraphQLUp()).toEqual({ graphQLStatus: graphQlStatus.UP });
  expect(JSON.parse(asked().body)).toEqual({ query: '{ __typename }' });
  expect(asked().headers).toMatchObject({
    'content-type': 'application/json',
    'x-graphql-scope': 'TARN_CARE@0.0.46',
  });
  expect(asked().headers).not.toHaveProperty('authorization');
});

test('an environment without a scope has the usual one', async () => {
  const config = environments.envs[0]!.config.filter(({ key }) => key !== 'api_graphql_context');
  stubbedEnvsConfig.value = { ...environments, envs: [{ ...environments.envs[0]!, config }] };
  await isGraphQLUp();
  expect(asked().headers['x-graphql-scope']).toBe('TARN_LATEST');
});

test.each([
  [401, graphQlStatus.UP],
  [404, graphQlStatus.UP],
  [500, graphQlStatus.DOWN],
  [503, graphQlStatus.DOWN],
])('a gateway that answers %i is %s', async (status, graphQLStatus) => {
  network.mockResolvedValue(new Response('{}', { status }));
  expect(await isGraphQLUp()).toMatchObject({ graphQLStatus });
});

test('a gateway that cannot be reached is down, and the reason is told', async () => {
  network.mockRejectedValue(new TypeError('Failed to fetch'));
  expect(await isGraphQLUp()).toEqual({
    graphQLStatus: graphQlStatus.DOWN,
    error: expect.stringContaining('Failed to fetch') as string,
  });
});

test('a gateway that says nothing is down after half a minute, and no longer asked', async () => {
  jest.useFakeTimers();
  network.mockReturnValue(new Promise(() => {}));
  const state = isGraphQLUp();
  await jest.advanceTimersByTimeAsync(30_000);
  expect(await state).toMatchObject({ graphQLStatus: graphQlStatus.DOWN });
  expect(network.mock.lastCall![1]!.signal).toHaveProperty('aborted', true);
  jest.useRealTimers();
});
