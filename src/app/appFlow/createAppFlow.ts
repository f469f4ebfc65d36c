import type { AppFlow, SignInCallbacks } from '@/core/appFlow/useAppFlow';
import { AdjustEventValue } from '@/core/config/tables/adjust';
import { stateAppFlow } from '@/core/enums';
import { userState } from '@/core/session/userState';
import type { RootStore } from '@/core/stores';
import { sendAdjustEvent } from '@/screenHelpers/tags/sendAdjustEvent';

import { getStubsUserAuth } from './getStubsUserAuth';
import { getUserSecuringAuth } from './getUserSecuringAuth';
import type { Senders } from './getUserSecuringAuth';
import { sendGraphqlData } from './sendGraphqlData';
import type { SignInOutcome } from './SignInOutcome';

/** Told of every attempt and load; the first two as the callbacks of a single attempt are. */
export interface AppFlowTags {
  isAuthentSuccesfulTag?: SignInCallbacks['isAuthentSuccesful'];
  isAuthentFailedTag?: SignInCallbacks['isAuthentFailed'];
  isGraphqlRequestSuccesfulTag?: () => void;
  isGraphqlRequestFailedTag?: () => void;
}

type AppFlowOperations = Pick<
  AppFlow,
  'getStubsUserAuthAndData' | 'getUserSecuringAuthAndData' | 'sendGraphqlData' | 'retryConnection'
>;

/** The ways from an attempt to sign in to a customer whose data is there. */
export function createAppFlow(
  stores: RootStore,
  senders: Senders,
  tags: AppFlowTags = {},
): AppFlowOperations {
  const { appFlowStore, authStore, kaleon, webviewStore } = stores;

  async function loadData(idPerson?: string): Promise<boolean> {
    const isLoaded = await sendGraphqlData(stores, idPerson);
    if (isLoaded) tags.isGraphqlRequestSuccesfulTag?.();
    else tags.isGraphqlRequestFailedTag?.();
    return isLoaded;
  }

  async function goOn(outcome: SignInOutcome, callbacks: SignInCallbacks): Promise<boolean> {
    const { authResult, useKeychain, useLoginPwd, hasCredential } = outcome;
    const means = [useKeychain, useLoginPwd, hasCredential] as const;
    if (authResult === false) {
      tags.isAuthentFailedTag?.(...means);
      callbacks.isAuthentFailed?.(...means);
      return false;
    }
    const isFirst = appFlowStore.userState === userState.firstLaunch;
    sendAdjustEvent(isFirst ? AdjustEventValue.loginFirstTime : AdjustEventValue.signIn, stores);
    tags.isAuthentSuccesfulTag?.(...means);
    callbacks.isAuthentSuccesful?.(...means);
    appFlowStore.setAppFlowState(stateAppFlow.USER_WITHOUT_DATA);
    await loadData(authResult);
    return true;
  }

  async function getUserSecuringAuthAndData(
    ...[input, callbacks = {}]: Parameters<AppFlow['getUserSecuringAuthAndData']>
  ): Promise<boolean> {
    const isRenewal = authStore.isAuthent;
    const outcome = await getUserSecuringAuth(stores, senders, input);
    // The page on view may have been another person's. In a renewal it is the customer's own, perhaps a payment.
    if (outcome.authResult !== false && !isRenewal) webviewStore.close();
    return goOn(outcome, callbacks);
  }

  return {
    async getStubsUserAuthAndData(input, callbacks = {}) {
      const outcome = await getStubsUserAuth(stores, senders.sendStubs, input);
      appFlowStore.setIsSplash(false);
      return goOn(outcome, callbacks);
    },
    getUserSecuringAuthAndData,
    sendGraphqlData: loadData,
    retryConnection() {
      if (!authStore.refreshToken) return false;
      getUserSecuringAuthAndData({ codes: [], tryRtk: true }).catch((error: unknown) =>
        kaleon.traceError(error, 'retryConnection'),
      );
      return true;
    },
  };
}
