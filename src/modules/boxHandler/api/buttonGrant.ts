import { getConfigParameter } from '@/core/config/appConfig';
import { decrypt } from '@/core/services/sdk/decrypt';
import type { RootStore } from '@/core/stores';
import { removeGMTfromString } from '@/core/utils/storedDates';

import { apiList } from './addresses';
import { apiClient, refusedStatusOf } from './apiClient';
import type { Form } from './apiClient';

const buttonGrant = 'urn:valmorintelecom:params:oauth:grant-type:button';

export interface GrantedTokens {
  success: true;
  token: string;
  refreshToken: string;
  expirationDate: string;
}

type TokenAnswer = { access_token?: string; refresh_token?: string; expires_in?: number };

async function post<Data>(stores: RootStore, path: string, grant_type: string, fields: Form) {
  const [client_id, client_secret] = await Promise.all([
    decrypt(getConfigParameter('oauth_boxhandler_id') ?? '', stores.kaleon),
    decrypt(getConfigParameter('oauth_boxhandler_secret') ?? '', stores.kaleon),
  ]);
  const form = { client_id, client_secret, grant_type, scope: '*', ...fields };
  return (await apiClient(stores).post<Data>(apiList.OAUTH + path, form)).data;
}

/** Asks for the code that the box exchanges for tokens once its button was pressed. */
export async function initOAuth(
  stores: RootStore,
): Promise<{ success: boolean; temporaryCode: string | null }> {
  try {
    const answer = await post<{ code?: string }>(stores, '/authorize', buttonGrant, {
      response_type: 'code',
    });
    return { success: !!answer?.code, temporaryCode: answer?.code ?? null };
  } catch (error) {
    // The box still waits for its button with the code that it gave before.
    const isPending = refusedStatusOf(error) === 403;
    if (!isPending) stores.kaleon.traceError(error, 'initOAuth');
    return { success: isPending, temporaryCode: null };
  }
}

async function requestTokens(
  stores: RootStore,
  grantType: string,
  fields: Form,
): Promise<GrantedTokens | { success: false }> {
  try {
    const answer = await post<TokenAnswer>(stores, '/token', grantType, fields);
    if (!answer?.access_token) return { success: false };
    const expiry = new Date(Date.now() + (answer.expires_in ?? 0) * 1000);
    return {
      success: true,
      token: answer.access_token,
      refreshToken: answer.refresh_token ?? '',
      expirationDate: removeGMTfromString(expiry.toString()),
    };
  } catch (error) {
    // Until its button is pressed, the box refuses with 400.
    if (refusedStatusOf(error) !== 400) stores.kaleon.traceError(error, 'getTokenOAuth');
    return { success: false };
  }
}

export const getTokenOAuth = (stores: RootStore, code: string) =>
  requestTokens(stores, buttonGrant, { code });

export const refreshTokenOAuth = (stores: RootStore, refreshToken: string, code: string) =>
  requestTokens(stores, 'refresh_token', { refresh_token: refreshToken, code });
