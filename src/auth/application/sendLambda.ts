import { getConfigAuth } from '@/core/config/appConfig';
import { constantsIndex } from '@/core/config/constants';
import { getEnvConfig } from '@/core/config/environments';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import { decrypt } from '@/core/services/sdk/decrypt';
import { base64 } from '@/core/utils/base64';
import { serverless } from '@/platform/serverless';

import { getEnv } from './deviceContext';
import type { DeviceContext } from './deviceContext';

/** How the names of the operator's functions end. */
export enum ArnLambda {
  AUTHENT = 'backendqrv-authentification',
  SUBSCRIBEPUSH = 'backendqrv-push-api',
}

/** Lets the application in where the functions are. */
export const setupAWS = (): Promise<void> =>
  serverless.signIn({
    region: constantsIndex.aws.region,
    identityPoolId: getEnvConfig('api_aws_identity_pool_id'),
    roleArn: getEnvConfig('api_aws_role_arn'),
  });

interface Call {
  name: ArnLambda;
  params: object;
  context: DeviceContext;
  kaleon: KaleonHandler;
}

/** Calls one of the operator's functions and waits for its answer. */
export async function sendLambda({ name, params, context, kaleon }: Call): Promise<{ Payload: string }> {
  const prefix = await decrypt(getConfigAuth().ArnPrefix ?? '', kaleon);
  return serverless.invoke(constantsIndex.aws, {
    ClientContext: base64(new TextEncoder().encode(JSON.stringify(context))),
    FunctionName: prefix + name,
    InvocationType: 'RequestResponse',
    Payload: JSON.stringify({ ...getEnv(), ...params }),
  });
}
