/*
 * Obtains access to the box by OAuth: `initOAuth` asks for a code, `getTokenOAuth` exchanges it
 * for tokens once the button was pressed, and `refreshTokenOAuth` gets later ones. Each request
 * goes through `post`, which adds the client's credentials, and both token calls share `exchange`,
 * which shapes the answer. Nothing is kept here, so the caller has to hold on to the code and the
 * refresh token between calls.
 */
import { getConfigParameter } from '@/core/config/appConfig';
import { decrypt } from '@/core/services/sdk/decrypt';
import type { RootStore } from '@/core/stores';
import { removeGMTfromString } from '@/core/utils/storedDates';

import { apiList } from './addresses';
import { apiClient, refusedStatusOf } from './apiClient';
import type { Form } from './apiClient';
import { required } from './attempt';
import { requestTokens } from './requestTokens';
import type { Tokens } from './requestTokens';

const buttonGrant = 'urn:valmorintelecom:params:oauth:grant-type:button';

type TokenAnswer = { access_token?: string; refresh_token?: string; expires_in?: number };

async function post<Data>(stores: RootStore, path: string, grant_type: string, fields: Form) {
  // Both are decrypted again for each request, side by side; if either rejects, nothing is sent.
  const [client_id, client_secret] = await Promise.all([
    decrypt(getConfigParameter('oauth_boxhandler_id') ?? '', stores.kaleon),
    decrypt(getConfigParameter('oauth_boxhandler_secret') ?? '', stores.kaleon),
  ]);
  // `fields` comes last, so a field of the same name would replace one set here, `scope` included.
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
    // Success with a null code means that the caller goes on with the code it already has.
    return { success: isPending, temporaryCode: null };
  }
}

async function exchange(stores: RootStore, grantType: string, fields: Form): Promise<Tokens> {
  const answer = await post<TokenAnswer>(stores, '/token', grantType, fields);
  // The box gives a lifetime in seconds, while dates count milliseconds: 3600 becomes 3,600,000 ms
  // from now. Without a lifetime the token expires at once.
  const expiry = new Date(Date.now() + (answer?.expires_in ?? 0) * 1000);
  // An answer without an access token throws. A missing refresh token becomes an empty string,
  // which lets `retakeAccess` keep the former one through `||`.
  return {
    token: required(answer?.access_token),
    refreshToken: answer?.refresh_token ?? '',
    expirationDate: removeGMTfromString(expiry.toString()),
  };
}

export const getTokenOAuth = (stores: RootStore, code: string) =>
  requestTokens(stores, 'getTokenOAuth', () => exchange(stores, buttonGrant, { code }));

/** Another token for a phone that is paired. */
export const refreshTokenOAuth = (stores: RootStore, refresh_token: string, code: string) =>
  requestTokens(stores, 'refreshTokenOAuth', () =>
    exchange(stores, 'refresh_token', { refresh_token, code }),
  );
