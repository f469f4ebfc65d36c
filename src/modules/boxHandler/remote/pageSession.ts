import { reaction } from 'mobx';

import type { RootStore } from '@/core/stores';
import { cookies } from '@/platform/cookies';
import type { Cookie } from '@/platform/cookies/types';

import { BOX_ROUTES } from '../api/addresses';
import { refreshSession } from '../api/remoteSession';

const checkPeriod = 30_000;
const renewalMargin = 45_000;

/** Renews the remote session shortly before it expires, until the function that it gives is called. */
export function keepSessionAlive(stores: RootStore): () => void {
  const timer = setInterval(() => {
    const { jwtExpirationDate } = stores.boxLoginStore;
    if (jwtExpirationDate && jwtExpirationDate * 1000 - Date.now() < renewalMargin)
      void refreshSession(stores);
  }, checkPeriod);
  return () => clearInterval(timer);
}

/** The session that the application holds, as the box's pages want it: the remote one, or else the one at home. */
function sessionCookieOf({ boxLoginStore: login }: RootStore): [site: string, cookie: Cookie] | undefined {
  if (login.jsonWebToken) {
    const cookie = { name: 'X-HALVANE-Authorization', value: login.jsonWebToken, path: '/' };
    return [login.webUrl, cookie];
  }
  const [, name, value = ''] = /^([^=]+)=([^;]*)/.exec(login.cookie) ?? [];
  return name ? [BOX_ROUTES.WEB_URL(), { name, value, path: '/' }] : undefined;
}

/**
 * Gives the web view the session of the application, and each renewed one too, until the function that it resolves to
 * is called: the old session ends with its renewal, under the open page.
 */
export async function lendSession(stores: RootStore): Promise<() => void> {
  const { authStore, boxLoginStore: login, kaleon } = stores;
  const lend = async () => {
    const session = sessionCookieOf(stores);
    if (session)
      await cookies.set(...session).catch((error: unknown) => kaleon.traceError(error, 'lendSession'));
  };
  if (login.identityFederationToken && (login.isJWTExpiredOrNull() || login.shouldRefreshSession)) {
    await refreshSession(stores);
  }
  await lend();
  // The renewal of the customer's own sign-in empties the web view's jar.
  const stopLending = reaction(() => [login.jsonWebToken || login.cookie, authStore.cookie], lend);
  const stopRenewing = keepSessionAlive(stores);
  return () => {
    stopLending();
    stopRenewing();
  };
}
