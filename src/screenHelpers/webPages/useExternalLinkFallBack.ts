import { getConfigParameter } from '@/core/config/appConfig';
import type { AppConfig } from '@/core/config/defaultAppConfig';
import { readFlags } from '@/core/flags/flags';
import { useStores } from '@/core/stores';
import type { Stores } from '@/core/stores';
import { isIOS } from '@/core/utils/device';

import { useExternalLink } from './useExternalLink';

type UrlList =
  | 'urlsExternalLinkFallBack'
  | 'urlsExternalLinkFallBackAndroid'
  | 'urlsExternalLinkFallBackIOS'
  | 'urlsWebViewWithDisableCache';

/** A remote list stands in for the built-in one: merged, it could grow but not shrink. */
function isListed(url: string, name: UrlList, { distantConfigStore }: Stores): boolean {
  const config: AppConfig | undefined = distantConfigStore.distantConfig?.data;
  const remote = config?.parameters?.[name];
  const fragments = remote?.length ? remote : getConfigParameter(name);
  return fragments?.some((fragment) => url.includes(fragment)) ?? false;
}

/** Which addresses the operator wants outside the web view, or in one without a cache. */
export function useExternalLinkFallBack() {
  const stores = useStores();
  const openExternalLink = useExternalLink();
  const flags = () =>
    readFlags(stores.distantConfigStore, [
      'ENABLE_URL_FALLBACK',
      'ENABLE_URL_FALLBACK_ANDROID',
      'ENABLE_URL_FALLBACK_IOS',
      'ENABLE_URL_WEBVIEW_WITH_DISABLE_CACHE',
    ]);

  function isForBrowser(url: string): boolean {
    const { isUrlFallbackEnabled, isUrlFallbackEnabledAndroid, isUrlFallbackEnablediOS } = flags();
    const ofSystem = isIOS
      ? isUrlFallbackEnablediOS && isListed(url, 'urlsExternalLinkFallBackIOS', stores)
      : isUrlFallbackEnabledAndroid && isListed(url, 'urlsExternalLinkFallBackAndroid', stores);
    return ofSystem || (isUrlFallbackEnabled && isListed(url, 'urlsExternalLinkFallBack', stores));
  }

  return {
    /** Opens the address in the browser if it belongs there, and says whether it does. */
    handleExternalLinkFallback(url: string): boolean {
      if (!isForBrowser(url)) return false;
      openExternalLink(url).catch((error: unknown) => stores.kaleon.traceError(error, 'useExternalLink'));
      return true;
    },
    handleWebViewWithDisableCacheFallback: (url: string): boolean =>
      isIOS &&
      flags().isUrlWebviewWithDisableCacheEnabled &&
      isListed(url, 'urlsWebViewWithDisableCache', stores),
  };
}
