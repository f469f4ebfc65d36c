import { useWebView } from './useWebView';
import type { PageParams, PageRequest } from './PageRequest';

interface Page extends Pick<PageParams, 'title' | 'uriKey'>, Pick<PageRequest, 'pageParams'> {
  /** Anything else that the page needs; a title in here wins. */
  params?: PageParams;
}

/** A shorter way to open one of the operator's pages. */
export function useGoToWebView() {
  const openPage = useWebView();
  return ({ title, uriKey, pageParams, params }: Page): Promise<void> =>
    openPage({ params: { title, uriKey, ...params }, pageParams });
}
