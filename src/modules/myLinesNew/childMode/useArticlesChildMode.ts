/*
 * Loads articles into the line selector store and hands them out with the handlers for a retry,
 * for a press on one article and for the magazine page. A pressed article's address is resolved
 * through the distant configuration and turned into a link. From there it either goes to the
 * platform's link opener or, if it is a webview link, is parsed and opened as a page.
 */
import { useEffect } from 'react';

import { getUrlFromConfig } from '@/core/deepLinks/getUrlFromConfig';
import { openOutsidePage } from '@/core/deepLinks/openOutsidePage';
import {
  getInfoFromWebviewDeeplink,
  isWebview,
  pageAddressOf,
  replaceWebViewDeeplink,
} from '@/core/deepLinks/webviewLinks';
import { useStores } from '@/core/stores';
import { links } from '@/platform/links';
import type { Article } from '@/screenHelpers/lineSelector/ChildMode';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { childText } from './wording.fr';

/** The magazine's advice for parents. */
export function useArticlesChildMode() {
  const { distantConfigStore, httpClient, kaleon, lineSelectoreStore } = useStores();
  const { articlesChildMode, fetchContentEditorArticles } = lineSelectoreStore;
  const openPage = useWebView();

  useEffect(() => {
    // The promise is dropped because the articles are read from the store, not from its result.
    void fetchContentEditorArticles(httpClient);
  }, [fetchContentEditorArticles, httpClient]);

  async function open({ redirect_url, title }: Article): Promise<void> {
    const { url } = getUrlFromConfig(redirect_url ?? '', distantConfigStore);
    const link = replaceWebViewDeeplink(url, title ?? undefined);
    // An ordinary link ends here, so the parsing below is only done on webview links.
    if (!isWebview(link)) return links.open(link);
    const page = getInfoFromWebviewDeeplink(link);
    // The address check uses the url from before the replacement, while the page itself gets the
    // uri parsed from the link. An empty or null article title gives way to the page's own.
    await openOutsidePage(pageAddressOf(url), () =>
      openPage({ params: { uri: page.uri, title: title || page.title } }),
    );
  }

  return {
    articles: articlesChildMode,
    retry: () => fetchContentEditorArticles(httpClient),
    handleGoToSeeMore: () =>
      void openPage({ params: { uriKey: 'mag', title: childText('masteryOfUsage.dailySupport.titleMag') } }),
    // As open is async, even an error thrown while the address is being resolved becomes a
    // rejection and is traced here; the caller gets nothing to await.
    onClickArticle: (article: Article) =>
      void open(article).catch((error: unknown) =>
        kaleon.traceError(error, 'click article child mode contentEditor'),
      ),
  };
}
