import { act } from '@testing-library/react-native';

import { DeepLinkStore } from '@/core/deepLinks/DeepLinkStore';
import { phone } from '@/testing/phone';
import { showScreen } from '@/testing/showScreen';

import { getPermissionNotif } from '../permission';
import { useNotificationsIncitations } from './useNotificationsIncitations';

async function show() {
  let latest!: ReturnType<typeof useNotificationsIncitations>;
  showScreen(
    () => {
      latest = useNotificationsIncitations();
      return null;
    },
    { authStore: {}, deepLinkStore: new DeepLinkStore(), kaleon: {} },
  );
  await act(async () => {});
  phone.journal.length = 0;
  return () => latest;
}

const comeBack = () =>
  act(async () => {
    phone.toBackground();
    phone.toForeground();
  });
const asked = () => phone.journal.map(({ call }) => call).filter((call) => /request|open/.test(call));

beforeEach(() => {
  jest.useRealTimers();
  phone.play({ os: 'android' });
});

test('the choice in the settings is followed as soon as the customer is back', async () => {
  const hook = await show();
  expect(hook().isNotificationsGranted).toBe(false);
  phone.permit('notifications', 'granted');
  await comeBack();
  expect([hook().isNotificationsGranted, await getPermissionNotif()]).toEqual([true, true]);
  phone.permit('notifications', 'blocked');
  await comeBack();
  expect([hook().isNotificationsGranted, await getPermissionNotif()]).toEqual([false, false]);
});

test('Android leads to its settings each time', async () => {
  const hook = await show();
  await act(() => hook().openModal());
  expect(hook().isOpenModal).toBe(true);
  await act(async () => hook().onClose());
  await act(() => hook().goToSettings());
  expect([hook().isOpenModal, asked()]).toEqual([false, ['openNoticePage']]);
});

test('iOS asks by itself once, and leads to its settings from then on', async () => {
  phone.play({ os: 'ios' });
  const hook = await show();
  await act(() => hook().openModal());
  expect([hook().isOpenModal, asked()]).toEqual([false, ['request']]);
  await act(() => hook().goToSettings());
  expect(asked()).toEqual(['request', 'openNoticePage']);
});
