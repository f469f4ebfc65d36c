import { getUrl } from '@/core/config/urls';
import { flag } from '@/core/flags/flags';
import type { RootStore } from '@/core/stores';

import { getContext, getEnv } from './deviceContext';
import type { DeviceContext } from './deviceContext';
import { ArnLambda, sendLambda, setupAWS } from './sendLambda';

interface Credentials {
  userId?: string;
  pwd?: string;
  /** What an earlier sign-in left, in place of a login and a password. */
  rmeId?: string;
  appli_env?: string;
  cognito_env?: string;
}

type Tools = Pick<RootStore, 'distantConfigStore' | 'httpClient' | 'kaleon'>;

const unusable = "L'identifiant ou le mot de passe\nsaisis ne sont pas valides.";

const isUsable = ({ userId, pwd, rmeId, appli_env, cognito_env }: Credentials) =>
  Boolean(((userId && pwd) || rmeId) && appli_env && cognito_env);

const authentByHttp = (params: Credentials, context: DeviceContext, httpClient: RootStore['httpClient']) =>
  httpClient.post<unknown>(getUrl({ key: 'appAuthent' }).url, { context, event: { ...getEnv(), ...params } });

/**
 * Checks credentials with the sign-on before today's; nothing calls it. Resolves to its answer, to a record that says
 * what is wrong with the credentials, or to null after a failure.
 */
export async function authent(params: Credentials, tools: Tools): Promise<unknown> {
  const { distantConfigStore, httpClient, kaleon } = tools;
  if (!isUsable(params)) {
    kaleon.trace(unusable, { screen: 'LogInScreen', type: 'ERROR' });
    return { description: unusable, isError: true };
  }
  const context = getContext(distantConfigStore.uniqueId);
  try {
    if (distantConfigStore.isToggleActive(flag.ENABLE_HTTP_APP_AUTH) && !params.rmeId)
      return (await authentByHttp(params, context, httpClient)).data;
    await setupAWS();
    const { Payload } = await sendLambda({ name: ArnLambda.AUTHENT, params, context, kaleon });
    return JSON.parse(Payload) as unknown;
  } catch (error) {
    kaleon.traceError(error, 'authentication');
    return null;
  }
}
