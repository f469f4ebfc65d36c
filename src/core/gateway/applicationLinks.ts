import type { RootStore } from '@/core/stores';

import type { GraphLink } from './GraphLink';
import { graphqlLinks } from './graphqlLinks';
import { sendWithToken } from './sendWithToken';

/** Requests with another token than that of the session, as during a sign-in, go on as they are. */
const renewed =
  (root: RootStore): GraphLink =>
  (operation, forward) => {
    const { context } = operation;
    const isOfSession = !!context.accessToken && context.accessToken === root.authStore.authToken;
    return isOfSession
      ? sendWithToken(root, root.signOuts.watch(), (accessToken) =>
          forward({ ...operation, context: { ...context, accessToken } }),
        )
      : forward(operation);
  };

/** The way of the application's own operations to the gateway. `scopeVersion` names another version of the graph. */
export function applicationLinks(
  root: RootStore,
  accessToken: string,
  scopeVersion?: Record<string, string>,
): GraphLink[] {
  const { kaleon, envStore } = root;
  const { auth, debug, http, onError, retryLink, scope, stubs, timeoutLink, withToken } = graphqlLinks;
  return [
    kaleon.graphInstanceLogger.getKaleonGraphLink(),
    scope(scopeVersion && { scopeVersion }),
    stubs(() => envStore.stubsScope),
    withToken(accessToken),
    onError,
    renewed(root),
    auth(accessToken),
    debug,
    retryLink,
    timeoutLink,
    http,
  ];
}
