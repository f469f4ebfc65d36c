/*
 * Follows a pressed banner's link: the address is resolved against the distant configuration, web
 * view links are rewritten and read, and openOutsidePage gets the result with a callback that
 * opens the page through useWebView.
 */
import { getUrlFromConfig } from '@/core/deepLinks/getUrlFromConfig';
import { openOutsidePage } from '@/core/deepLinks/openOutsidePage';
import {
  getInfoFromWebviewDeeplink,
  isWebview,
  pageAddressOf,
  replaceWebViewDeeplink,
} from '@/core/deepLinks/webviewLinks';
import { useStores } from '@/core/stores';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import type { ShopBannerRecord } from './ShopBannerRecord';

/**
 * Returns the function that follows a banner's link, which comes from outside.
 * Never rejects.
 */
export function useBannerLink(): (banner: ShopBannerRecord) => Promise<void> {
  const { distantConfigStore, kaleon } = useStores();
  const openPage = useWebView();

  async function follow({ cta_url, title, subtitle }: ShopBannerRecord) {
    // Without an address the press leads nowhere, but BannerTemplate still counts it.
    if (!cta_url) return;
    const { url } = getUrlFromConfig(cta_url, distantConfigStore);
    const link = replaceWebViewDeeplink(url, title);
    const page = getInfoFromWebviewDeeplink(link);
    // The banner's subtitle goes before the title read from the link.
    const params = { uri: page.uri, title: subtitle ?? page.title };
    await openOutsidePage(isWebview(link) ? pageAddressOf(url) : link, () => openPage({ params }));
  }

  return (banner) =>
    follow(banner).catch((error: unknown) => kaleon.traceError(error, 'BannerContentEditor'));
}
