import { autorun, reaction } from 'mobx';
import { useEffect } from 'react';

import { useStores } from '@/core/stores';
import type { RootStore } from '@/core/stores';
import { isWebPage } from '@/core/webview/isWebPage';
import { getRoute, navigationRef } from '@/navigation/navigate';
import { links } from '@/platform/links';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { canFollowLinks } from './canFollowLinks';
import type { OpenPage } from './handleUrl';

/** Follows links for as long as it is called for. What that takes is loaded with the first link. */
function followLinks(stores: RootStore, openPage: OpenPage): () => void {
  const { appFlowStore, authStore, deepLinkStore, kaleon, lineSelectoreStore } = stores;
  const trace = (error: unknown) => kaleon.traceError(error, 'useDeepLink');

  function receive(link: string): void {
    // In a browser the first link waits for that file, and the customer may go elsewhere meanwhile.
    const screen = canFollowLinks(stores) ? getRoute()?.key : undefined;
    void import('./follow').then(({ follow }) => follow(link, stores, openPage, screen)).catch(trace);
  }

  /** The system hands the application's own links back as incoming ones, and web addresses to a browser. */
  function replay(link: string): void {
    if (isWebPage(link)) receive(link);
    else links.open(link).catch(trace);
  }

  function followHeld(): void {
    const { deepLink } = deepLinkStore;
    if (!deepLink || !canFollowLinks(stores)) return;
    deepLinkStore.setDeepLink('');
    replay(deepLink);
  }

  const leaveLine = () =>
    void import('./aboutLine').then(({ leaveGoneLine }) => leaveGoneLine()).catch(trace);

  const ends = [
    links.onIncoming(receive),
    autorun(followHeld),
    // Some screens have to be finished first.
    navigationRef.addListener('state', followHeld),
    reaction(
      () => lineSelectoreStore.currentContract?.id,
      (_, before) => {
        const isGone = before && lineSelectoreStore.contracts?.every((line) => line.id !== before);
        if (isGone) leaveLine();
      },
    ),
    reaction(
      () => authStore.isCancelledCustomers,
      (isFormer) => void (isFormer && leaveLine()),
    ),
    autorun(() => {
      const { unAuthenticatedDeeplink } = deepLinkStore;
      if (!unAuthenticatedDeeplink || !appFlowStore.splashHidden) return;
      deepLinkStore.setUnAuthenticatedDeepLink('');
      replay(unAuthenticatedDeeplink);
    }),
  ];
  links
    .launchLink()
    .then((link) => link && receive(link))
    .catch(trace);
  return () => ends.forEach((end) => end());
}

/** Leads whoever opens a link or presses a notice to where it points, as soon as they are let in. */
export function useDeepLink(): void {
  const stores = useStores();
  const openPage = useWebView();
  // eslint-disable-next-line react-hooks/exhaustive-deps -- the way to open a page stays what it is
  useEffect(() => followLinks(stores, openPage), [stores]);
}
