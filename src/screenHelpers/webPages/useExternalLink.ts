import { getUrl } from '@/core/config/urls';
import { useStores } from '@/core/stores';
import { leavePagesOnReturn } from '@/core/webview/changingPages';
import { links } from '@/platform/links';

/** Opens a page in the system's browser, where the customer is signed in on the way. */
export function useExternalLink() {
  const { authStore, tagCoStore } = useStores();

  return async (address: string): Promise<void> => {
    const page = new URL(address);
    page.searchParams.append('xitiappid', await tagCoStore.getTCUserId());
    const signOn = new URL(getUrl({ key: 'corlane' }).url);
    signOn.searchParams.append('service', page.href);
    signOn.searchParams.append('tgtid', authStore.tgtId);
    await links.open(signOn.href);
    leavePagesOnReturn(address);
  };
}
