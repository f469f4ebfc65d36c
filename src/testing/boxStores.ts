import type { RootStore } from '@/core/stores';
import { getTokenOAuth, initOAuth } from '@/modules/boxHandler/api/buttonGrant';
import { initBoxHandler } from '@/modules/boxHandler/api/initBoxHandler';
import { login } from '@/modules/boxHandler/api/localSignIn';
import { getIdentityFederationAccessToken, startSession } from '@/modules/boxHandler/api/remoteSession';

import { firstPassword } from '../../operator/features/box/Box';
import { federationOf } from '../../operator/features/box/Federation';
import { homesOf } from '../../operator/features/box/homes';
import type { Operator } from '../../operator/operator';

/** Makes the application the administrator of the box at home, by its password. */
export async function becomeAdministrator(stores: RootStore): Promise<void> {
  await initBoxHandler(stores);
  await login(stores, firstPassword);
}

/** The same by the box's button, which gives a token alone. */
export async function pairPhone(stores: RootStore, operator: Operator): Promise<void> {
  const { boxLoginStore } = stores;
  await initBoxHandler(stores);
  boxLoginStore.setTemporaryCode((await initOAuth(stores)).temporaryCode ?? '');
  homesOf(operator).box.pressButton();
  const granted = await getTokenOAuth(stores, boxLoginStore.temporaryCode);
  if (!granted.success) throw new Error('The box gave no token');
  boxLoginStore.setToken(granted.token, granted.expirationDate);
  boxLoginStore.setRefreshToken(granted.refreshToken);
}

/** Opens a remote session, as after the federation page. */
export async function openRemoteSession(stores: RootStore, operator: Operator): Promise<void> {
  const { pfsId } = homesOf(operator);
  const code = federationOf(operator).grant({ pfsId, state: 'sent' });
  stores.boxLoginStore.update({ currentPfsId: pfsId });
  await getIdentityFederationAccessToken(stores, code, 'sent', pfsId);
  await startSession(stores);
}
