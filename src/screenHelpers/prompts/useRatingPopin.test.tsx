import { act, renderHook } from '@testing-library/react-native';

import { getAppConfig } from '@/core/config/appConfig';
import { StoresContext } from '@/core/stores';
import type { RootStore } from '@/core/stores';
import { storeReview } from '@/platform/storeReview';

import { useRatingPopin } from './useRatingPopin';

const ask = jest.spyOn(storeReview, 'ask');
const traceError = jest.fn();

async function open({ isDue = true, isDone = false } = {}) {
  ask.mockClear();
  const homeStore = { nativeRatingPromptDate: '', shouldDisplayRatingPopIn: () => isDue };
  const stores = { homeStore, kaleon: { traceError } } as unknown as RootStore;
  const setDone = jest.fn();
  renderHook(() => useRatingPopin(isDone, setDone), {
    wrapper: ({ children }) => <StoresContext value={stores}>{children}</StoresContext>,
  });
  await act(async () => {});
  return { date: homeStore.nativeRatingPromptDate, isDone: setDone.mock.calls.length > 0 };
}

beforeAll(() => jest.useFakeTimers({ now: new Date(2026, 0, 10) }));

test('a rating is asked for when it is due, and again months later', async () => {
  const { date, isDone } = await open();
  expect(ask).toHaveBeenCalledWith({ androidPackage: 'com.valmorin.ardex', appleId: '1000000000' });
  expect(date).toMatch(/^Sun May 10 2026/);
  expect(isDone).toBe(true);
});

test('after a failure nobody is asked again at once', async () => {
  ask.mockRejectedValueOnce(new Error('No store'));
  const { date, isDone } = await open();
  expect(date).toMatch(/2026/);
  expect(isDone).toBe(false);
  expect(traceError).toHaveBeenCalledWith(new Error('No store'), 'Error while trying to open rating modal');
});

test('nobody is asked too early, twice, or for an application that no store knows', async () => {
  expect(await open({ isDue: false })).toEqual({ date: '', isDone: false });
  expect(await open({ isDone: true })).toEqual({ date: '', isDone: false });
  getAppConfig().parameters!.google_package_name = '';
  expect(await open()).toEqual({ date: '', isDone: false });
  expect(ask).not.toHaveBeenCalled();
});
