import { getEnvConfig } from './environments';
import { getUrl } from './urls';

export const ENVIRONMENT = 'prod';
/** The application's component code, by which the operator's services know it. */
export const ST = 'Ardex';

export const GRAPHQL_URL = (): string => getEnvConfig('api_graphql_base');
export const KALEON_ENDPOINT = (): string => getUrl({ key: 'kaleonEndPointProd' }).url;
