import {
  findFocusedRoute,
  getActionFromState,
  getStateFromPath,
  StackActions,
} from '@react-navigation/native';
import pick from 'lodash/pick';

import { readLink, withParameters } from '@/core/deepLinks/linkParts';
import { isOperatorPage } from '@/core/webview/operatorPages';
import { move, navigationRef } from '@/navigation/navigate';
import { RootScreens } from '@/navigation/routeNames';

import { getLinkingConfig, toldByLinks } from './getLinkingConfig';
import { openRoutes } from './openRoutes';

/** The screen that a link names, inside the navigators that lead to it. */
export function stateOf(link: string) {
  const { config, prefixes } = getLinkingConfig();
  const prefix = prefixes.find((beginning) => link.startsWith(beginning));
  if (!prefix) return undefined;
  const path = link.slice(prefix.length).replace(/[?#][^]*/, '');
  const named = getStateFromPath(path, config);
  if (!named) return undefined;

  const { name = '', params } = findFocusedRoute(named) ?? {};
  const told = pick(readLink(link).query, toldByLinks[name] ?? []);
  const { uri } = (params ?? {}) as { uri?: string };
  // However the link is spelt: the web view would show anybody's site, load files of the phone and run scripts.
  if (name === RootScreens.WEBVIEW_SCREEN && !isOperatorPage(uri ?? '')) return undefined;
  return getStateFromPath(withParameters(path, told), config);
}

/** Some screens hold a stack of their own. A link to one names its first page, whichever is open. */
function showFirstPage(name: string | undefined): void {
  const holder = openRoutes(navigationRef.getRootState()).find((route) => route.name === name && route.state);
  const inside = holder?.state;
  if (inside?.key && inside.type === 'stack' && inside.index)
    move({ ...StackActions.popToTop(), target: inside.key });
}

/**
 * Goes to the screen that a link names, and tells whether there is one. The library would do so by itself, but in a
 * browser it follows the address bar instead, and writes into it.
 */
export function goToLink(link: string): boolean {
  const state = stateOf(link);
  const action = state && getActionFromState(state, getLinkingConfig().config);
  if (!state || action?.type !== 'NAVIGATE' || !navigationRef.isReady()) return false;
  // Like everywhere, a screen that is open already is returned to.
  const params = { ...action.payload.params, pop: true };
  const target = navigationRef.getRootState()?.key;
  move({ ...action, payload: { ...action.payload, params }, target });
  showFirstPage(findFocusedRoute(state)?.name);
  return true;
}
