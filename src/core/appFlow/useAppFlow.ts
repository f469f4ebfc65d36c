import { createContext, useContext } from 'react';

import type { stateAppFlow } from '@/core/enums';

export enum stateRequest {
  INITIAL = 'INITIAL',
  SENT = 'SENT',
  RECEIVED = 'RECEIVED',
}

/** Where the last request to sign in stands. */
export interface RequestInfo {
  description: string;
  isError: boolean;
  requestState: stateRequest;
  /** Why it failed. */
  subcode: string | null;
}

export const initialRequestInfo: RequestInfo = {
  description: "Pas d'erreur",
  isError: false,
  requestState: stateRequest.INITIAL,
  subcode: null,
};

/** What a customer of the local environment types. Other members go to the sign-in unchanged. */
export interface StubsInput {
  login?: string;
  pwd?: string;
  authentName?: string;
  /** Signs in with what an earlier sign-in left. */
  tryRme?: boolean;
  [member: string]: unknown;
}

export interface SecuringInput {
  /** The authorization code and its verifier; empty to sign in by the refresh token. */
  codes: string[];
  tryRtk?: boolean;
}

/** By what means the attempt was made; the last one is whether it had a kept credential. */
type SignInOutcome = (useKeychain: boolean, useLoginPwd: boolean, hasCredential: boolean) => void;

export interface SignInCallbacks {
  isAuthentSuccesful?: SignInOutcome;
  isAuthentFailed?: SignInOutcome;
}

/** Turns an attempt to sign in into a signed-in person whose data is loaded. */
export interface AppFlow {
  /** The sign-in of the local environment, then the person's data. Resolves to whether it succeeded. */
  getStubsUserAuthAndData(input: StubsInput, callbacks?: SignInCallbacks): Promise<boolean>;
  /** The sign-in by codes or refresh token, then the person's data. Resolves to whether it succeeded. */
  getUserSecuringAuthAndData(input: SecuringInput, callbacks?: SignInCallbacks): Promise<boolean>;
  /** The person's data alone. */
  sendGraphqlData(idPerson?: string): Promise<boolean>;
  /** Forgets the last attempt and goes back to the first phase. */
  reset(): void;
  /** Signs in again by the refresh token; false when there is none. */
  retryConnection(): boolean;
  requestInfo: RequestInfo;
  appFlowState: stateAppFlow;
  isAuthent: boolean;
  /** The splash is still the current screen. */
  isSplash: boolean;
}

export const AppFlowContext = createContext<AppFlow | null>(null);

export function useAppFlow(): AppFlow {
  const appFlow = useContext(AppFlowContext);
  if (!appFlow) throw new Error('useAppFlow needs an AppFlowProvider above it');
  return appFlow;
}
