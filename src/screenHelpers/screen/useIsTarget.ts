import { useEffect, useRef, useState } from 'react';

import { useStores } from '@/core/stores';
import { StoreStatus } from '@/core/StoreStatus';
import { UserRight } from '@/core/UserRight';
import { navigate } from '@/navigation/navigate';
import { ForgottenPwdScreens } from '@/navigation/routeNames';

import { useEnv } from '../config/useEnv';
import { useFlag } from '../config/useFlag';

/** How long the person sees the screen that they came to, in milliseconds. */
const delay = 500;

/** Whether the operator asks the person to choose a login of their own. Needs an observing screen. */
function useIsAsked() {
  const { authStore, globalDataStore, lineSelectoreStore } = useStores();
  const { isQuillonCCCEnabled } = useFlag('ENABLE_QUILLON_CCC');
  const [isAsked, setIsAsked] = useState(false);
  const wasAsked = useRef(false);
  const isSignedIn = !!authStore.authToken && !!authStore.idPerson;
  const isHolder = lineSelectoreStore.clientCategory === UserRight.HOLDER;
  const globalData =
    globalDataStore.storeStatus === StoreStatus.ONLINE ? globalDataStore.globalData : undefined;

  useEffect(() => {
    if (!isSignedIn || !globalData) return;
    if (isQuillonCCCEnabled) {
      const eligibility = globalData.consulterEligibiliteChangementCoordonneesMailContact;
      if (eligibility) setIsAsked(!!eligibility.personnalisation);
      return;
    }
    const isTarget = globalData.consulterEligibiliteChangementCoordonneesContact?.identite?.cible === false;
    // Once is enough for somebody who would rather go on.
    if (!isHolder || !isTarget || wasAsked.current) return;
    wasAsked.current = true;
    setIsAsked(true);
  }, [isSignedIn, isHolder, isQuillonCCCEnabled, globalData]);

  return [isAsked, setIsAsked] as const;
}

/**
 * Leads whoever is asked to choose a login of their own to the screen for it, as long as the calling screen is
 * there. Answers whether they are on the way.
 */
export function useIsTarget(): boolean {
  const [isAsked, setIsAsked] = useIsAsked();
  const { currentEnvType, currentURIsType } = useEnv();
  const isLocal = currentEnvType === 'LOCAL' && currentURIsType === 'LOCAL';

  useEffect(() => {
    if (!isAsked || isLocal) return undefined;
    const timer = setTimeout(() => {
      navigate(ForgottenPwdScreens.UNIQUE_ID, {});
      setIsAsked(false);
    }, delay);
    return () => clearTimeout(timer);
  }, [isAsked, isLocal, setIsAsked]);

  return isAsked;
}
