import { getUrl } from '@/core/config/urls';
import type { RootStore } from '@/core/stores';

import { getContext } from './application/deviceContext';

export enum Role {
  SUBSCRIBE = 'SUBSCRIBE',
  UNSUBSCRIBE = 'UNSUBSCRIBE',
}

export interface PushSubscription {
  role: Role;
  /** By which the phone is reached. */
  token: string;
  rootStore: RootStore;
}

export interface SubscriptionResult {
  description: string;
  isError: boolean;
}

/** In milliseconds. A sign-out waits for it. */
const timeout = 5_000;

const result = (description: string, isError = false): SubscriptionResult => ({ description, isError });

function send({ role, token, rootStore }: PushSubscription) {
  const { authStore, distantConfigStore, httpClient } = rootStore;
  const { client, env } = getContext(distantConfigStore.uniqueId);
  const body = {
    appVersion: client.app_version_code,
    deviceId: token,
    installationId: client.installation_id,
    make: env.make,
    method: role.toLowerCase(),
    model: env.model,
    modelVersion: env.model_version,
    platformOS: env.platform,
    platformOSVersion: env.platform_version,
  };
  const { url } = getUrl({ key: 'subscribeDruvian', data: { id: authStore.idPerson } });
  return httpClient.post(url, body, {
    headers: { Authorization: `Bearer ${authStore.authToken}` },
    timeout,
  });
}

/** Has the operator push the signed-in person's messages to this phone, or no longer. Never rejects. */
export async function subscribe({ role, token, rootStore }: PushSubscription): Promise<SubscriptionResult> {
  const { authStore, deepLinkStore, distantConfigStore } = rootStore;
  const { oldToken } = deepLinkStore;
  if (!authStore.login || !token) return result('login incorrecte', true);

  if (role === Role.SUBSCRIBE) {
    if (oldToken === token) return result('No need to subscribe again');
    if (oldToken) await subscribe({ role: Role.UNSUBSCRIBE, token: oldToken, rootStore });
  }
  if (!distantConfigStore.isToggleActive('enable-subscribe-druvian'))
    return result('deprecated subscribe method');
  try {
    await send({ role, token, rootStore });
  } catch {
    return result('new subscribe ko', true);
  }
  if (role === Role.SUBSCRIBE) deepLinkStore.setOldToken(token);
  return result('new subscribe ok');
}
