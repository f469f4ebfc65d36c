import { runInAction } from 'mobx';

import {
  getUriKeyListToOpenInExternalBrowserForAndroid,
  getUriKeyListToOpenInExternalBrowserForIOS,
} from '@/core/config/appConfig';
import { useStores } from '@/core/stores';
import type { Stores } from '@/core/stores';
import { TagCoType } from '@/core/tags/enums';
import { isIOS } from '@/core/utils/device';
import { isWebPage } from '@/core/webview/isWebPage';
import { backButton } from '@/platform/backButton';
import { links } from '@/platform/links';

import { useExternalLinkFallBack } from './useExternalLinkFallBack';
import { useExternalWeb } from './useExternalWeb';
import { useTags } from '../tags/useTags';
import { hydrateUrl, resolveAddress } from './address';
import { documentHooks } from './documentHooks';
import type { PageParams, PageRequest } from './PageRequest';
import { sendClick } from './sendClick';

const crash = 'Webview: goToWebview internal crash';

/** Some pages are made for a whole browser, by their keys. */
function isForBrowser({ uriKey }: PageParams): boolean {
  const keys: string[] | undefined = isIOS
    ? getUriKeyListToOpenInExternalBrowserForIOS()
    : getUriKeyListToOpenInExternalBrowserForAndroid();
  return !!uriKey && !!keys?.includes(uriKey);
}

/** By then the window of a page is there, and listens to the back key itself. In milliseconds. */
const windowTime = 1000;

/**
 * Runs what a page needs before it can open. Whoever presses the back key before the page is there stays on the screen,
 * and wants it no more: then there is nothing to open.
 */
async function unlessTakenBack<Found>(
  { webviewStore }: Pick<Stores, 'webviewStore'>,
  prepare: () => Promise<Found>,
): Promise<Found | undefined> {
  let isPrepared = false;
  let isTakenBack = false;
  const unfollow = backButton.onPress(() => {
    if (isTakenBack || (isPrepared && !webviewStore.isOccupied)) return false;
    isTakenBack = true;
    if (isPrepared) webviewStore.close();
    return true;
  });
  try {
    const found = await prepare();
    return isTakenBack ? undefined : found;
  } finally {
    isPrepared = true;
    setTimeout(unfollow, windowTime);
  }
}

/**
 * Opens the operator's pages above the screens: `await openPage({ params: { uriKey: 'onlineStore', title } })`.
 * Settles when the page is on its way, and never rejects. What the customer changes there is read again afterwards.
 */
export function useWebView() {
  const stores = useStores();
  const { sendTags } = useTags();
  const openInBrowser = useExternalWeb();
  const { handleExternalLinkFallback, handleWebViewWithDisableCacheFallback } = useExternalLinkFallBack();
  const { kaleon, webviewStore } = stores;
  const traceAs = (name: string) => (error: unknown) => kaleon.traceError(error, name);

  async function open({ params, pageParams, tagParams, handlerErrorPage, onClose }: PageRequest) {
    const address = resolveAddress(params, stores);
    if (!address.url) return;
    sendClick(tagParams, sendTags, traceAs(`${crash} sendTags`));
    if (!isWebPage(address.url)) return links.open(address.url);
    if (isForBrowser(params)) return openInBrowser({ params });

    const isUncached = handleWebViewWithDisableCacheFallback(address.url);
    if (!isUncached && handleExternalLinkFallback(address.url)) return;

    const prepared = await unlessTakenBack(stores, async () => ({
      uri: await hydrateUrl(address, params, stores),
      jsonPrivacy: params.jsonPrivacy ?? (await stores.tagCoPrivacyStore.getPrivacyJSON()),
    }));
    if (!prepared) return onClose?.();
    const { jsonPrivacy, uri } = prepared;
    const { body, header, method, title } = params;
    runInAction(() => Object.assign(webviewStore, documentHooks(stores)));
    webviewStore.open({
      body,
      cacheEnabled: !isUncached,
      handlerErrorPage,
      header,
      isAuthentSupport: !!address.urlEncoded,
      jsonPrivacy,
      method,
      onClose,
      sendTagWhenOnClose() {
        if (pageParams) sendTags(TagCoType.PAGE, pageParams).catch(traceAs(`${crash} sendTags`));
        onClose?.();
      },
      supportTarget: address.urlEncoded,
      title,
      uri,
    });
  }

  return (request: PageRequest): Promise<void> => open(request).catch(traceAs(crash));
}
