import { renderHook } from '@testing-library/react-native';

import { StoresContext } from '@/core/stores';
import type { RootStore } from '@/core/stores';
import { share } from '@/platform/share';

import { useShareWifi } from './useShareWifi';

const key = 'iad.halvane.vesk.action.sharewifi';
const wifi = { key, platform: 'android', ssid: 'Chez Léo', password: 'soleil"24' };
const text = jest.spyOn(share, 'text');
const traceError = jest.fn();

function receive(message: string) {
  const stores = { kaleon: { traceError } } as unknown as RootStore;
  renderHook(useShareWifi, {
    wrapper: ({ children }) => <StoresContext value={stores}>{children}</StoresContext>,
  }).result.current.shareWifiFromWebview(message);
}

test('a page of the box shares its Wi-Fi', () => {
  receive(JSON.stringify(wifi));
  expect(text.mock.calls).toEqual([['Nom du Wi-Fi: Chez Léo\nMot de passe: soleil"24']]);
});

test.each([
  ['for another system', JSON.stringify({ ...wifi, platform: 'ios' })],
  ['without a password', JSON.stringify({ ...wifi, password: undefined })],
  ['about something else', JSON.stringify({ ...wifi, key: 'other', note: key })],
  ['that is no record', `${key} soleil24`],
])('a message %s shares nothing', (_, message) => {
  text.mockClear();
  receive(message);
  expect(text).not.toHaveBeenCalled();
});

test('what cannot be read is traced without its text', () => {
  traceError.mockClear();
  receive(`{"password":"soleil24","${key}`);
  expect(traceError).toHaveBeenCalledTimes(1);
  expect(JSON.stringify(traceError.mock.calls)).not.toContain('soleil24');
});
