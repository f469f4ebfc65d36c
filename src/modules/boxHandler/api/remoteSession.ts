import { getConfigParameter } from '@/core/config/appConfig';
import { getEnvConfig } from '@/core/config/environments';
import { getUrl } from '@/core/config/urls';
import type { RootStore } from '@/core/stores';

import { encodeForm } from './apiClient';
import { attempt, required } from './attempt';
import type { BoxResult } from './attempt';

export const sessionTypes = {
  startSession: 'veskStartSession',
  refreshSession: 'veskRefreshSession',
} as const;

export const federationRedirectUri = (): string => getConfigParameter('identityFederationResponse') ?? '';

/** Exchanges the code of the federation page for the bearer of the remote API. */
export const getIdentityFederationAccessToken = (
  stores: RootStore,
  code: string,
  state: string,
  pfsId: string,
) =>
  attempt(stores, 'getIdentityFederationAccessToken', async () => {
    const { boxLoginStore, httpClient } = stores;
    const form = { grant_type: 'authorization_code', code, redirect_uri: federationRedirectUri(), state };
    const headers = {
      Authorization: getEnvConfig('basic_ihm_identity_federation') ?? '',
      'Content-Type': 'application/x-www-form-urlencoded',
    };
    const { data } = await httpClient.post<{ access_token?: string; expires_in?: number }>(
      getUrl({ key: 'federationToken' }).url,
      encodeForm({ ...form, pfiNoCompte: pfsId }),
      { headers },
    );
    // The customer may have signed out meanwhile, or chosen another box.
    if (boxLoginStore.currentPfsId !== pfsId) return { success: false };
    boxLoginStore.setFederationToken(required(data.access_token), data.expires_in);
    return { success: true };
  });

async function requestSession(stores: RootStore, type: keyof typeof sessionTypes): Promise<BoxResult> {
  const { boxLoginStore, httpClient } = stores;
  if (boxLoginStore.isIdentityFederationTokenExpired()) {
    boxLoginStore.update({ shouldRefreshIdentityFederation: true });
    return { success: false };
  }
  const token = boxLoginStore.identityFederationToken;
  const isSameFederation = () => boxLoginStore.identityFederationToken === token;
  const result = await attempt(stores, type, async () => {
    const { data } = await httpClient.post<{ jwt?: string; url?: string; jwtExpiration?: number }>(
      getUrl({ key: sessionTypes[type] }).url,
      {},
      { headers: { Authorization: `Bearer ${token}`, 'Content-Type': 'application/json' } },
    );
    if (isSameFederation()) boxLoginStore.setSession(required(data.jwt), data.url ?? '', data.jwtExpiration);
    return { success: isSameFederation() };
  });
  if (!result.success && type === 'refreshSession' && isSameFederation()) {
    boxLoginStore.update({ hasErrorInRefreshSession: true });
  }
  return result;
}

export const startSession = (stores: RootStore) => requestSession(stores, 'startSession');

let renewal: { token: string; result: Promise<BoxResult> } | undefined;

/** The timer, the screens and a change under way may all ask at once: one renewal serves them. */
export function refreshSession(stores: RootStore): Promise<BoxResult> {
  const token = stores.boxLoginStore.identityFederationToken;
  if (renewal?.token === token) return renewal.result;
  const result = requestSession(stores, 'refreshSession').finally(() => {
    if (renewal?.result === result) renewal = undefined;
  });
  renewal = { token, result };
  return result;
}
