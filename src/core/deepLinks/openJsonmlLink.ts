/*
 * Resolves a banner's link through the configuration, makes the contract named in the result the
 * current one, then opens the target in the web view or through the system.
 */
import type { DistantConfigStore } from '@/core/config/remote/DistantConfigStore';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import type { Stores } from '@/core/stores';
import { t } from '@/core/wording/t';
import { leavePagesOnReturn } from '@/core/webview/changingPages';
import { links } from '@/platform/links';

import { extractContractIdFromUrl, getUrlFromConfig } from './getUrlFromConfig';
import { openOutsidePage } from './openOutsidePage';
import { getInfoFromWebviewDeeplink, isWebview, pageAddressOf, replaceWebViewDeeplink } from './webviewLinks';

type OpenPage = (request: { params: { title: string; uri: string } }) => Promise<unknown>;

const outsideToggle = 'enable-perplexity-webview-home-banner';

/** Opens the link of a personalised banner. `openPage` comes from `useWebView`. Never rejects. */
export async function openJsonmlLink(
  link: string,
  lineSelectoreStore: Pick<Stores['lineSelectoreStore'], 'currentContractId'>,
  distantConfigStore: Pick<DistantConfigStore, 'isToggleActive'>,
  openPage: OpenPage,
  kaleon: Pick<KaleonHandler, 'traceError'>,
  title?: string,
): Promise<void> {
  try {
    // `isToggleActive` is taken off the store and called on its own in there, so it must work
    // without `this`.
    const { url } = getUrlFromConfig(link, distantConfigStore);
    const contractId = extractContractIdFromUrl(url);
    if (contractId) lineSelectoreStore.currentContractId = contractId;

    const target = replaceWebViewDeeplink(url, t('common.isForYou'));
    // The `await` keeps a rejection inside this `try`; a bare `return` would let it reach the
    // caller.
    if (!isWebview(target)) return await links.open(target);
    const page = getInfoFromWebviewDeeplink(target);
    // The address is read from `url`, because `page.uri` has already lost its `titre` and a
    // foreign page must open unchanged. The callback runs for the operator's pages alone.
    await openOutsidePage(pageAddressOf(url), () =>
      distantConfigStore.isToggleActive(outsideToggle)
        ? links.open(page.uri).then(() => leavePagesOnReturn(page.uri))
        : openPage({ params: { uri: page.uri, title: title || page.title } }),
    );
  } catch (error) {
    kaleon.traceError(error, 'openJsonmlLink');
  }
}
