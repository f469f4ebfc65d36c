import { render } from '@testing-library/react-native';

import { StoresContext } from '@/core/stores';
import type { RootStore } from '@/core/stores';
import type { WebPageProps } from '@/platform/webView/types';
import { operatorStores } from '@/testing/operatorStores';

import { Operator } from '../../operator/operator';
import { WebviewScreen } from './WebviewScreen';

const mockPage = jest.fn((_props: WebPageProps) => null);
jest.mock('@/platform/webView', () => ({ WebPage: (props: WebPageProps) => mockPage(props) }));

const uri = 'https://www.valmorin.example/a';
let stores: RootStore;

beforeAll(async () => {
  stores = await operatorStores(new Operator());
});

test.each([
  ['a link names its page', { route: { params: { uri, title: 'A' } } }, { uri, method: 'GET', body: '' }],
  [
    'a link never says what is sent',
    { route: { params: { uri, method: 'POST', body: 'montant=1', header: { Cookie: 'a=b' } } } },
    { uri, method: 'GET', headers: {}, body: '' },
  ],
  ['a link leads to the web alone', { route: { params: { uri: 'javascript:alert(1)' } } }, { uri: '' }],
  [
    'another screen says all of it',
    { webviewParams: { uri, method: 'POST' as const, body: 'a=1' } },
    { uri, method: 'POST', body: 'a=1' },
  ],
])('%s', (_, props, source) => {
  render(
    <StoresContext value={stores}>
      <WebviewScreen {...props} />
    </StoresContext>,
  );
  expect(mockPage.mock.lastCall?.[0].source).toMatchObject(source);
});
