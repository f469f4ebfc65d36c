import { useEffect, useState } from 'react';

import { isRenewalExpected, untilRenewed } from '@/auth/renewal';
import { useStores } from '@/core/stores';
import { isOperatorPage } from '@/core/webview/operatorPages';

export enum PageState {
  /** Asked for now, the page would take the customer for a stranger. */
  WAITING,
  LOADING,
  /** The page is on view, whatever it says. */
  SHOWN,
  /** Nothing came. */
  FAILED,
}

/** Follows the loading of the page that an opener asked for. The pages behind its links load by themselves. */
export function usePageState(uri: string) {
  const stores = useStores();
  const [page, setPage] = useState({ uri: '', state: PageState.SHOWN });
  if (page.uri !== uri) setPage({ uri, state: firstState() });

  function firstState(): PageState {
    if (!uri) return PageState.SHOWN;
    return isOperatorPage(uri) && isRenewalExpected(stores) ? PageState.WAITING : PageState.LOADING;
  }
  const move = (from: PageState, to: PageState) =>
    setPage((current) => (current.state === from ? { ...current, state: to } : current));

  const isWaiting = page.state === PageState.WAITING;
  useEffect(() => {
    if (isWaiting) void untilRenewed(stores).then(() => move(PageState.WAITING, PageState.LOADING));
  }, [isWaiting, stores]);

  return {
    state: page.state,
    setState: (state: PageState) => setPage((current) => ({ ...current, state })),
    onLoadStart: () => move(PageState.FAILED, PageState.LOADING),
    onLoadEnd: () => move(PageState.LOADING, PageState.SHOWN),
  };
}
