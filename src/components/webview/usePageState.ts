import { useEffect, useState } from 'react';

import { isRenewalExpected, untilRenewed } from '@/auth/renewal';
import { useStores } from '@/core/stores';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { isOperatorPage } from '@/core/webview/operatorPages';
import { appState } from '@/platform/appState';

export enum PageState {
  /** It isn't asked for yet: it would take the customer for a stranger. */
  WAITING,
  LOADING,
  /** The page is on view, whatever it says. */
  SHOWN,
  /** It was left open for so long that its links would lead a stranger on. */
  STALE,
  /** Nothing came. */
  FAILED,
}

/** What these become once the customer's session is renewed. */
const renewed = new Map([
  [PageState.WAITING, PageState.LOADING],
  [PageState.STALE, PageState.SHOWN],
]);

/** Follows the loading of the page that an opener asked for. The pages behind its links load by themselves. */
export function usePageState(uri: string) {
  const stores = useStores();
  const [page, setPage] = useState({ uri: '', state: PageState.SHOWN });
  const needsRenewal = () => isOperatorPage(uri) && isRenewalExpected(stores);

  if (page.uri !== uri) {
    const first = needsRenewal() ? PageState.WAITING : PageState.LOADING;
    setPage({ uri, state: uri ? first : PageState.SHOWN });
  }
  const move = (from: PageState, to: PageState) =>
    setPage((current) => (current.state === from ? { ...current, state: to } : current));

  const comeBack = useEffectEvent(() => needsRenewal() && move(PageState.SHOWN, PageState.STALE));
  useEffect(() => appState.onChange((state) => void (state === 'active' && comeBack())), []);

  const { state } = page;
  useEffect(() => {
    const next = renewed.get(state);
    if (next !== undefined) void untilRenewed(stores).then(() => move(state, next));
  }, [state, stores]);

  return {
    state,
    setState: (next: PageState) => setPage((current) => ({ ...current, state: next })),
    onLoadStart: () => move(PageState.FAILED, PageState.LOADING),
    onLoadEnd: () => move(PageState.LOADING, PageState.SHOWN),
  };
}
