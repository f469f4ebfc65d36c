import { getEnvConfig } from '@/core/config/environments';
import { device } from '@/platform/device';

/** The phone and the application on it, in the form that the operator's mobile back end expects. */
export const getContext = (installationId: string) => ({
  client: { app_version_code: device.appVersion(), installation_id: installationId },
  env: {
    make: device.maker(),
    model: device.model(),
    // Makers give each version of a model an identifier of its own.
    model_version: device.model(),
    platform: device.os(),
    platform_version: device.osVersion(),
  },
});

export type DeviceContext = ReturnType<typeof getContext>;

/** Which of the operator's environments a request is for. */
export const getEnv = () => ({
  appli_env: getEnvConfig('aws_appli_env'),
  api_version: getEnvConfig('api_aws_lambda_api_version'),
  lambda_env: getEnvConfig('api_aws_lambda_env'),
});
