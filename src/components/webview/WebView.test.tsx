import { act, render, screen, userEvent } from '@testing-library/react-native';

import { StoresContext } from '@/core/stores';
import type { RootStore } from '@/core/stores';
import { files } from '@/platform/files';

import { WebView } from './WebView';

const site = 'https://www.valmorin.example';
const stores = {
  authStore: { isTokenSpent: () => false },
  kaleon: { traceError: jest.fn(), traceInfo: jest.fn() },
  webviewStore: { boxAddress: '' },
} as unknown as RootStore;

const onDocumentShown = jest.fn();
const page = (uri: string, method: 'GET' | 'POST' = 'GET') => (
  <StoresContext value={stores}>
    <WebView {...{ uri, method, onDocumentShown }} />
  </StoresContext>
);

beforeEach(() => {
  jest.useFakeTimers();
  onDocumentShown.mockClear();
});

test.each([
  ['is asked for again', 'GET', 1],
  ['is never posted again', 'POST', 0],
] as const)('a page that says nothing for a while %s', async (_, method, retries) => {
  render(page(site, method));
  expect(screen.getByLabelText(/Chargement/)).toBeOnTheScreen();
  act(() => jest.advanceTimersByTime(20_000));
  expect(screen.getByText('La page se fait attendre')).toBeOnTheScreen();
  const buttons = screen.queryAllByRole('button', { name: 'Réessayer' });
  expect(buttons).toHaveLength(retries);
  for (const button of buttons) {
    await userEvent.press(button);
    expect(screen.getByLabelText(/Chargement/)).toBeOnTheScreen();
  }
});

test.each([
  ['opens, and leaves nothing to see', site, 1],
  ['moves nobody who has gone on to another page', `${site}/boutique`, 0],
])('a document %s', async (_, last, times) => {
  const document = `${site}/contrat.pdf`;
  let finish = (_: string) => {};
  jest.spyOn(files, 'download').mockReturnValue(new Promise((resolve) => (finish = resolve)));
  const openPdf = jest.spyOn(files, 'openPdf').mockReset().mockResolvedValue();
  render(page(document));
  if (times === 0) screen.rerender(page(last));
  await act(async () => finish('file:///contrat.pdf'));
  expect([openPdf, onDocumentShown].map(({ mock }) => mock.calls.length)).toEqual([times, times]);
});
