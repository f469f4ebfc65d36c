import { useState } from 'react';

export enum PageState {
  LOADING,
  /** The page is on view, whatever it says. */
  SHOWN,
  /** Nothing came. */
  FAILED,
}

/** Follows the loading of the page that an opener asked for. The pages behind its links load by themselves. */
export function usePageState(uri: string) {
  const [page, setPage] = useState({ uri: '', state: PageState.SHOWN });
  if (page.uri !== uri) setPage({ uri, state: uri ? PageState.LOADING : PageState.SHOWN });

  const move = (from: PageState, to: PageState) =>
    setPage((current) => (current.state === from ? { ...current, state: to } : current));
  return {
    state: page.state,
    setState: (state: PageState) => setPage((current) => ({ ...current, state })),
    onLoadStart: () => move(PageState.FAILED, PageState.LOADING),
    onLoadEnd: () => move(PageState.LOADING, PageState.SHOWN),
  };
}
