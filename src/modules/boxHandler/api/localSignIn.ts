import type { RootStore } from '@/core/stores';

import { apiList, withBtoken } from './addresses';
import {
  apiClient,
  BoxRefusal,
  isDenied,
  isTooManyError,
  isUnanswered,
  sessionOf,
  tooManyErrorTime,
} from './apiClient';
import { attempt, reportOf, required } from './attempt';
import type { BoxResult } from './attempt';
import { requestTokens } from './requestTokens';

export interface LoginResult extends BoxResult {
  /** The box itself turned the password down, as opposed to failing or being silent. */
  isWrongPassword?: boolean;
  tooManyRetry?: boolean;
  /** In seconds. */
  timeWait?: number;
}

interface GateResult extends BoxResult {
  /** The seconds that are left for pressing the box's button; null without a response. */
  expires: number | null;
}

export type TokenReport = { device?: { token?: string; expires?: string | number } };

/** The token of the box's current session, or of the one that the cookie names. */
export const getToken = (stores: RootStore, cookie = '') =>
  requestTokens(stores, 'getToken', async () => {
    const options = { headers: sessionOf(cookie) };
    const { device } = reportOf(await apiClient(stores).get<TokenReport[]>(apiList.TOKEN, options));
    return {
      token: required(device?.token),
      expirationDate: String(device?.expires ?? ''),
      refreshToken: '',
    };
  });

function describeRefusal({ answer }: BoxRefusal): LoginResult {
  if (isTooManyError(answer.status))
    return { success: false, tooManyRetry: true, timeWait: tooManyErrorTime(answer) };
  return { success: false, isWrongPassword: answer.status < 500 };
}

export async function login(stores: RootStore, password: string): Promise<LoginResult> {
  try {
    await apiClient(stores).post(apiList.LOGIN, { password, remember: 1 });
  } catch (error) {
    stores.kaleon.traceError(error, 'boxLogin');
    return error instanceof BoxRefusal ? describeRefusal(error) : { success: false };
  }
  const result = await getToken(stores);
  if (!result.success) return result;
  stores.boxLoginStore.setToken(result.token, result.expirationDate);
  return { success: true };
}

export interface ResetResult extends LoginResult {
  /** The box has the new password, whatever became of the sign-in: from now on only that is to be tried. */
  isSet?: boolean;
  /** The token is spent or too old: only the box's button gives another. */
  hasLapsed?: boolean;
}

/** Sets a new password with the token of the opened gate, and signs in with it. */
export async function resetPassword(stores: RootStore, password: string): Promise<ResetResult> {
  const { boxLoginStore, dataStore, kaleon } = stores;
  let isAccepted = true;
  try {
    const path = withBtoken(apiList.RESET_PASSWORD, boxLoginStore.temporaryToken);
    await apiClient(stores).post(path, { password });
  } catch (error) {
    kaleon.traceError(error, 'resetPassword');
    // A token sets one password. Refused, it may have done so for an earlier try, whose response was lost.
    if (!isDenied(error)) return { success: false, isUnanswered: isUnanswered(error) };
    isAccepted = false;
  }
  const result = await login(stores, password);
  const isSet = isAccepted || result.success;
  if (isSet) {
    dataStore.setUserConfigured(1);
    dataStore.sethasZolvAdminPwd(true);
  }
  const hasLapsed = !isSet && !!result.isWrongPassword;
  if (isSet || hasLapsed) boxLoginStore.setTemporaryToken('');
  return { ...result, isSet, hasLapsed };
}

/** Succeeds once the box's button was pressed, which the box tells by opening a session. */
export async function getGateStatus(stores: RootStore): Promise<GateResult> {
  let expires: number | null = null;
  const { success } = await attempt(stores, 'getGateStatus', async () => {
    const answer = await apiClient(stores).get<{ expires?: number }[]>(apiList.RECOVERY_VERIFY);
    expires = Number(answer.data?.[0]?.expires) || 0;
    if (!answer.headers['set-cookie']) return { success: false };
    const result = await getToken(stores);
    if (result.success) stores.boxLoginStore.setTemporaryToken(result.token);
    return { success: result.success };
  });
  return { success, expires };
}

/** Has the box wait for its button. */
export async function unlockGate(stores: RootStore): Promise<GateResult> {
  const { success } = await attempt(stores, 'unlockGate', () => apiClient(stores).post(apiList.RECOVERY));
  return success ? getGateStatus(stores) : { success, expires: null };
}
