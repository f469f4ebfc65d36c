import { useRouteParams } from '@/navigation/useRouteParams';

import type { BoxParams } from '../routes';

export function useBoxParams(): Required<BoxParams> {
  const {
    parentScreen = 'unknown',
    isOnboarding = false,
    handleKubo = false,
  } = useRouteParams<'AdminInterface'>() ?? {};
  return { parentScreen, isOnboarding, handleKubo };
}
