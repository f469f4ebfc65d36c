import { renderHook, waitFor } from '@testing-library/react-native';

import { getConfigParameter } from '@/core/config/appConfig';

import { useAppConfig } from './useAppConfig';

const config = (closeUrl: string, persistOverrideConfig: boolean) =>
  JSON.stringify({ dev: { persistOverrideConfig }, parameters: { closeUrl } });

test.each([
  ['{', false],
  [config('//stored', false), false],
  [config('//stored', true), true],
])('a configuration stored as %s is in force: %s', async (stored, isInForce) => {
  localStorage.setItem('appConfig', stored);
  const { result } = renderHook(useAppConfig);
  expect(result.current).toBe(false);
  await waitFor(() => expect(result.current).toBe(true));
  expect(String(getConfigParameter('closeUrl')) === '//stored').toBe(isInForce);
});
