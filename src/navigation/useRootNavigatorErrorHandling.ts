import { useEffect, useEffectEvent } from 'react';

import { lockTimeLeft } from '@/auth/lockTimeLeft';
import { useAppFlow } from '@/core/appFlow/useAppFlow';
import { GraphQLErrorsSingleton } from '@/core/gateway/GraphQLErrorsSingleton';
import { useStores } from '@/core/stores';
import { useConnectionErrorMapper } from '@/screenHelpers/connectionErrors/useConnectionErrorMapper';

import { navigate } from './navigate';
import { RootScreens } from './routeNames';

/** Leads whoever could not sign in to the screen that says why, and keeps a locked sign-in locked. */
export function useRootNavigatorErrorHandling(): void {
  const { kaleon, loginStore } = useStores();
  const { requestInfo } = useAppFlow();
  const describe = useConnectionErrorMapper();

  useEffect(() => {
    if (lockTimeLeft(loginStore.lockDate) > 0) navigate(RootScreens.ERROR, { errorCode: 'LOCKED_LOGIN' });
  }, [loginStore]);

  const follow = useEffectEvent(({ isError, subcode, requestState }: typeof requestInfo) => {
    if (!isError || subcode === null) return;
    const { lockDate, isErrorScreen, navigationScreenName = RootScreens.ERROR } = describe(subcode);
    if (lockDate) loginStore.setLockDate(Date.now());
    if (!isErrorScreen) return;
    const error = GraphQLErrorsSingleton.getInstance().getGraphQLError;
    kaleon.traceError({ name: 'Authentification Error' }, 'ErrorInfo', {
      error,
      requestState,
      subCode: subcode,
    });
    navigate(navigationScreenName, { errorCode: subcode });
  });
  useEffect(() => follow(requestInfo), [requestInfo]);
}
