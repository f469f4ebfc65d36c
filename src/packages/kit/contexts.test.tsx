import { render, renderHook, screen } from '@testing-library/react-native';

import { graphDocument } from '@/core/gateway/graphDocument';

import { createPackageKit, TagProvider, useTags } from '.';
import { DataProvider } from './PackageProviders';

test('a tag is sent whenever its condition turns true, and never because it changed', () => {
  const tags = { sendTags: jest.fn() };
  const { rerender } = renderHook(([page, enabled]: [string, boolean]) => useTags({ page }, enabled), {
    initialProps: ['loading', false],
    wrapper: ({ children }) => <TagProvider value={tags}>{children}</TagProvider>,
  });
  rerender(['first', true]);
  rerender(['changed', true]);
  rerender(['loading', false]);
  rerender(['second', true]);
  expect(tags.sendTags.mock.calls).toEqual([[{ page: 'first' }], [{ page: 'second' }]]);
});

test('a sign-in that is renewed under an open package counts from its next request', async () => {
  const fetchMock = jest.fn(async (_: unknown, request?: RequestInit) =>
    Response.json({ data: { token: new Headers(request?.headers).get('authorization') } }),
  );
  globalThis.fetch = fetchMock;
  const kit = createPackageKit({ name: 'sample', process: 'sampling', scope: 'TARN_CARE@1' });
  const signedInWith = (accessToken: string) => (
    <DataProvider
      kit={kit}
      dataConfig={{ config: { host: 'https://api.valmorin.example/graphql', accessToken } }}
    >
      {null}
    </DataProvider>
  );
  const sentToken = () => kit.client.query({ query: graphDocument('query Ping { ping }') });
  render(signedInWith('first'));
  expect(await sentToken()).toMatchObject({ data: { token: 'Bearer first' } });
  screen.rerender(signedInWith('second'));
  expect(await sentToken()).toMatchObject({ data: { token: 'Bearer second' } });
});
