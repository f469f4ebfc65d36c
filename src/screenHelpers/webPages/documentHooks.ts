import type { RootStore } from '@/core/stores';
import type { WebviewStore } from '@/core/webview/WebviewStore';

const documents = () => import('./documents');

/**
 * Opens the documents that a page leads to in its own memory, which a phone's web view cannot show: a script
 * reads one when it would be loaded, and hands it over as an address that is never loaded.
 */
export const documentHooks = (
  stores: RootStore,
): Required<Pick<WebviewStore, 'onLoadEnd' | 'onShouldStartLoad'>> => ({
  onLoadEnd(url) {
    if (url.startsWith('blob:')) void documents().then(({ readDocument }) => readDocument(stores, url));
  },
  onShouldStartLoad(url) {
    if (!url.startsWith('rn-message://')) return true;
    void documents().then(({ openDocument }) => openDocument(stores, url));
    return false;
  },
});
