import { getUrl } from '@/core/config/urls';
import { askApiAs } from '@/core/gateway/askApi';
import { isRefusal } from '@/core/gateway/judge';
import { renewPushToken } from '@/core/services/sdk/setupAirship';
import { onRecovery } from '@/core/session/recoveries';
import type { RootStore } from '@/core/stores';

import { getContext } from './application/deviceContext';

export enum Role {
  SUBSCRIBE = 'SUBSCRIBE',
  UNSUBSCRIBE = 'UNSUBSCRIBE',
}

interface PushSubscription {
  role: Role;
  /** By which the phone is reached. */
  token: string;
  rootStore: RootStore;
}

interface SubscriptionResult {
  description: string;
  isError: boolean;
}

/** In milliseconds. */
const timeout = 5_000;

const result = (description: string, isError = false): SubscriptionResult => ({ description, isError });

/**
 * Returns the function that sends the request, in the name of the person who is signed in now, also when they have
 * left.
 */
function prepare({ role, token, rootStore }: PushSubscription): () => Promise<unknown> {
  const { authStore, distantConfigStore } = rootStore;
  const { authToken } = authStore;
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
  return () => askApiAs(rootStore, authToken, url, { body, timeout });
}

/** Has the operator push the signed-in person's messages to this phone, or no longer. Never rejects. */
export async function subscribe({ role, token, rootStore }: PushSubscription): Promise<SubscriptionResult> {
  const { authStore, deepLinkStore, distantConfigStore, signOuts } = rootStore;
  const { oldToken } = deepLinkStore;
  const isLasting = signOuts.watch();
  if (!authStore.login || !token) return result('login incorrecte', true);

  if (role === Role.SUBSCRIBE) {
    if (oldToken === token) return result('No need to subscribe again');
    if (oldToken) await subscribe({ role: Role.UNSUBSCRIBE, token: oldToken, rootStore });
  }
  if (!distantConfigStore.isToggleActive('enable-subscribe-druvian'))
    return result('deprecated subscribe method');
  try {
    await prepare({ role, token, rootStore })();
  } catch {
    return result('new subscribe ko', true);
  }
  if (role === Role.SUBSCRIBE && isLasting()) deepLinkStore.setOldToken(token);
  return result('new subscribe ok');
}

/** Sends again whatever got lost, each time that the network or the customer is back, for as long as the process lives. */
function insist(send: () => Promise<unknown>): void {
  send().catch((error: object) => {
    if (isRefusal(error)) return;
    const stop = onRecovery(() => {
      stop();
      insist(send);
    });
  });
}

/**
 * The person leaves, and their messages no longer reach this phone: the operator is told so, and the phone gets another
 * push token, since it may never hear of it. Nobody waits for either.
 */
export function endPushes(rootStore: RootStore): void {
  const { authStore, deepLinkStore, distantConfigStore, kaleon } = rootStore;
  const token = deepLinkStore.oldToken || deepLinkStore.token;
  if (authStore.isAuthent && token && distantConfigStore.isToggleActive('enable-subscribe-druvian')) {
    insist(prepare({ role: Role.UNSUBSCRIBE, token, rootStore }));
  }
  deepLinkStore.reset();
  void renewPushToken(deepLinkStore, kaleon);
}
