import { useEffect, useState } from 'react';

import { useStores } from '@/core/stores';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { isOperatorPage } from '@/core/webview/operatorPages';
import { appState } from '@/platform/appState';

export enum PageState {
  /** It isn't asked for yet: it would take the customer for a stranger. */
  WAITING,
  /** Nothing of it is there yet. */
  LOADING,
  /** Nothing of it came for a while. It may still come. */
  OVERDUE,
  /** A document of it is on its way to another application. */
  HANDING_OVER,
  /** It can be used, though a picture may keep it from ever being complete. */
  COMING,
  /** The page is on view, whatever it says. */
  SHOWN,
  /** It was left open for so long that its links would lead a stranger on. */
  STALE,
  /** Nothing came. */
  FAILED,
}

/** How long a page may keep the customer waiting without a word, in milliseconds. No web view gives one up by itself. */
const patience = 20_000;

/** Follows the loading of the page that an opener asked for. The pages behind its links load by themselves. */
export function usePageState(uri: string) {
  const { authStore } = useStores();
  const [page, setPage] = useState({ uri: '', state: PageState.SHOWN });
  const needsSession = () => isOperatorPage(uri) && authStore.isTokenSpent();

  if (page.uri !== uri) {
    const first = needsSession() ? PageState.WAITING : PageState.LOADING;
    setPage({ uri, state: uri ? first : PageState.SHOWN });
  }
  const move = (from: PageState[], to: PageState) =>
    setPage((current) => (from.includes(current.state) ? { ...current, state: to } : current));

  const comeBack = useEffectEvent(() => needsSession() && move([PageState.SHOWN], PageState.STALE));
  useEffect(() => appState.onChange((state) => void (state === 'active' && comeBack())), []);

  const noteSilence = useEffectEvent(() => move([PageState.LOADING], PageState.OVERDUE));
  const isLoading = page.state === PageState.LOADING;
  useEffect(() => {
    if (!isLoading) return undefined;
    const timer = setTimeout(noteSilence, patience);
    return () => clearTimeout(timer);
  }, [isLoading, uri]);

  return {
    state: page.state,
    setState: (next: PageState) => setPage((current) => ({ ...current, state: next })),
    /** The session is there, or the customer would rather go on without it. */
    goOn() {
      move([PageState.WAITING], PageState.LOADING);
      move([PageState.STALE], PageState.SHOWN);
    },
    onLoadStart() {
      move([PageState.LOADING, PageState.OVERDUE, PageState.FAILED], PageState.COMING);
    },
    onLoadEnd() {
      move([PageState.LOADING, PageState.OVERDUE, PageState.COMING], PageState.SHOWN);
    },
  };
}
