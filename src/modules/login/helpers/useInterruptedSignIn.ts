import { useEffect } from 'react';

import { signInAttempt } from '@/auth/signInAttempt';
import { useStores } from '@/core/stores';
import { ERROR_AUTH_TYPE } from '@/core/utils/loginErrors';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { navigate } from '@/navigation/navigate';
import { RootScreens } from '@/navigation/routeNames';

import { signInEnd as readSignInEnd } from './signInEnd';

/**
 * Goes on with a sign-in during which the system ended the application, from the address that started it again. For
 * observing screens.
 */
export function useInterruptedSignIn(goOn: (end: string, codeVerifier: string) => Promise<void>): void {
  const { deepLinkStore, kaleon } = useStores();
  const { signInEnd } = deepLinkStore;

  const resume = useEffectEvent(async () => {
    deepLinkStore.setSignInEnd('');
    const kept = await signInAttempt.take();
    if (!kept) return;
    // Only a code expires: other links may come long after a sign-in was given up.
    if (kept.isLate && readSignInEnd(signInEnd).code !== undefined)
      navigate(RootScreens.ERROR, { errorCode: ERROR_AUTH_TYPE.DECODED_TOKEN_NO_VALIDE });
    else await goOn(signInEnd, kept.codeVerifier);
  });
  useEffect(() => {
    if (signInEnd) resume().catch((error: unknown) => kaleon.traceError(error, 'useInterruptedSignIn'));
  }, [signInEnd, kaleon]);
}
