import type { Maybe } from '@/core/types/Answered';

import { t } from './wording.fr';

/** Why the application itself refuses a sign-in. The sign-on server has codes of its own. */
export enum ERROR_AUTH_TYPE {
  DEFAULT = 'DEFAULT',
  /** The gateway doesn't answer. */
  GRAPHQL_DOWN = 'GRAPHQL_DOWN',
  CONSULT_CONTRACT_ERROR = 'CONSULT_CONTRACT_ERROR',
  /** The person has no contract. */
  ERROR_USER_PROSPECT = 'ERROR_USER_PROSPECT',
  /** All contracts of the person are cancelled. */
  ERROR_USER_RESIGNED = 'ERROR_USER_RESIGNED',
  DECODED_TOKEN_NO_VALIDE = 'DECODED_TOKEN_NO_VALIDE',
}

const descriptions = new Map<string, string>([
  [ERROR_AUTH_TYPE.GRAPHQL_DOWN, 'graphqlDown'],
  [ERROR_AUTH_TYPE.CONSULT_CONTRACT_ERROR, 'contracts'],
  [ERROR_AUTH_TYPE.ERROR_USER_PROSPECT, 'prospect'],
  [ERROR_AUTH_TYPE.ERROR_USER_RESIGNED, 'resigned'],
  ['INVALID_CLIENT', 'credentials'],
  ['INVALID_CUSTOMER_CREDENTIALS', 'credentials'],
  ['LOCKED_IDENTITY', 'locked'],
  ['LOCKED_LOGIN', 'locked'],
  ['MOBILE_ERROR_NETWORK_OFF', 'network'],
  ['UNAUTHORIZED_CLIENT', 'unauthorized'],
]);

/** What to tell the person about a failed sign-in. */
export const errorAuth = (subcode: Maybe<string>): string =>
  t(`modules.login.error.${descriptions.get(subcode ?? '') ?? 'default'}`);
