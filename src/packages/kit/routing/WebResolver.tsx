import { Fragment, useCallback, useMemo, useSyncExternalStore } from 'react';

import { hostPage } from '@/platform/hostPage';
import { pageHistory } from '@/platform/pageHistory';

import { fillPath, matchRoute } from './paths';
import type { Match } from './paths';
import { RouterContext } from './router';
import type { Destination } from './router';
import type { RouteTable } from './routes';

const back = () => pageHistory.back();

/** The page's path in the web customer area, without the package's base name. */
export function useWebPath(customBaseName = ''): string {
  const path = useSyncExternalStore(pageHistory.subscribe, pageHistory.path);
  return path.startsWith(customBaseName) ? path.slice(customBaseName.length) : path;
}

/** Shows the route of the page's path, or else the initial one. */
export function WebResolver(table: RouteTable) {
  const { routes, initialRouteName, customBaseName = '', customModal: Modal = Fragment } = table;
  const path = useWebPath(customBaseName);
  const match = useMemo((): Match | undefined => {
    const firstRoute = routes.find(({ name }) => name === initialRouteName) ?? routes[0];
    return matchRoute(routes, path) ?? (firstRoute && { route: firstRoute });
  }, [routes, path, initialRouteName]);
  const params = match?.params;

  const navigate = useCallback(
    (destination: Destination) => {
      const route = routes.find(({ name }) => name === destination.name);
      if (route) {
        const address =
          customBaseName.replace(/\/$/, '') + fillPath(route.path, { ...params, ...destination.params });
        pageHistory[destination.replace ? 'replace' : 'push'](address);
      } else if (destination.path) {
        void hostPage.goTo(destination.path);
      }
    },
    [routes, customBaseName, params],
  );
  const router = useMemo(() => ({ params, isFocused: true, navigate, back }), [params, navigate]);

  if (!match) return null;
  const { route, modal: NestedScreen } = match;
  const Frame = route.params?.web?.presentation === 'modal' ? Modal : Fragment;
  return (
    <RouterContext value={router}>
      <Frame key={route.name}>
        <route.component>
          {NestedScreen && (
            <Modal>
              <NestedScreen />
            </Modal>
          )}
        </route.component>
      </Frame>
    </RouterContext>
  );
}
