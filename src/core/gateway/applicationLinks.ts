import type { RootStore } from '@/core/stores';

import type { GraphLink } from './GraphLink';
import { graphqlLinks } from './graphqlLinks';

/** The way of the application's own operations to the gateway. */
export function applicationLinks({ kaleon, envStore }: RootStore, accessToken: string): GraphLink[] {
  const { auth, debug, http, onError, retryLink, scope, stubs, timeoutLink, withToken } = graphqlLinks;
  return [
    kaleon.graphInstanceLogger.getKaleonGraphLink(),
    scope(),
    stubs(() => envStore.stubsScope),
    withToken(accessToken),
    onError,
    auth(accessToken),
    debug,
    retryLink,
    timeoutLink,
    http,
  ];
}
