import { getEnvConfig } from './environments';
import { one } from './tables/one';
import { getUrl } from './urls';

export const ENVIRONMENT = 'prod';
/** The application's component code, by which the operator's services know it. */
export const ST = 'Ardex';

export const GRAPHQL_URL = (): string => getEnvConfig('api_graphql_base');
export const KALEON_ENDPOINT = (): string => getUrl({ key: 'kaleonEndPointProd' }).url;

export { AdjustEventValue, AdjustParams } from './tables/adjust';

/** The constants of the application and of each outside service that it speaks to. */
export const constantsIndex = {
  app: { ENVIRONMENT, ST, GRAPHQL_URL, KALEON_ENDPOINT },
  aws: { apiVersion: getEnvConfig('api_aws_version'), region: getEnvConfig('api_aws_region') },
  one,
};
