import { getEnvConfig } from '@/core/config/environments';
import { Resolver } from '@/packages/kit';
import type { PackageProps } from '@/packages/kit';

import type { Operator } from '../../operator/operator';
import { tokensOf } from '../../operator/signOn/Tokens';
import { answerFetch } from './answerFetch';

/** What the web customer area gives a package, for a person of the local operator. It needs no navigator. */
export function packageProps(operator: Operator, personId: string, userType = 'CLIENT') {
  answerFetch(operator);
  const { accessToken } = tokensOf(operator).issue(personId);
  return {
    routeResolver: Resolver.WEB,
    personId,
    oauthClient: { payload: { id_personne: personId, user_type: userType } },
    dataConfig: {
      config: { accessToken, host: getEnvConfig('api_graphql_base') },
      rest: { config: { accessToken, host: getEnvConfig('api_base') } },
    },
    platformHandler: { uri: { openUrl: jest.fn() } },
    sendTags: jest.fn(),
  } satisfies PackageProps;
}
