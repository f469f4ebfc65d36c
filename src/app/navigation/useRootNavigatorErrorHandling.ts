import { useEffect } from 'react';

import { lockTimeLeft } from '@/auth/lockTimeLeft';
import { useAppFlow } from '@/core/appFlow/useAppFlow';
import { GraphQLErrorsSingleton } from '@/core/gateway/GraphQLErrorsSingleton';
import { useStores } from '@/core/stores';
import { ERROR_AUTH_TYPE } from '@/core/utils/loginErrors';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { navigate } from '@/navigation/navigate';
import { RootScreens } from '@/navigation/routeNames';
import { useConnectionErrorMapper } from '@/screenHelpers/connectionErrors/useConnectionErrorMapper';

const noContract: string = ERROR_AUTH_TYPE.ERROR_USER_PROSPECT;

/**
 * Leads whoever could not sign in to the screen that says why, and keeps a locked sign-in locked. A customer
 * who is let in already, and whose session could not be renewed for now, is not disturbed, unless they have no contract
 * any more: that is an answer, after which nothing of theirs may stay on view.
 */
export function useRootNavigatorErrorHandling(isLetIn: boolean): void {
  const { kaleon, loginStore, resetUserInfo } = useStores();
  const { requestInfo } = useAppFlow();
  const describe = useConnectionErrorMapper();

  const tell = useEffectEvent((screen: 'Error' | 'CriticalError', errorCode: string) => {
    if (!isLetIn) navigate(screen, { errorCode });
  });

  useEffect(() => {
    if (lockTimeLeft(loginStore.lockDate) > 0) tell(RootScreens.ERROR, 'LOCKED_LOGIN');
  }, [loginStore]);

  const follow = useEffectEvent(async ({ isError, subcode, requestState }: typeof requestInfo) => {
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
    if (isLetIn && subcode === noContract) await resetUserInfo();
    tell(navigationScreenName, subcode);
  });
  useEffect(() => void follow(requestInfo), [requestInfo]);
}
