import { useStores } from '@/core/stores';
import { leavePagesOnReturn } from '@/core/webview/changingPages';
import { links } from '@/platform/links';

import { useTags } from '../tags/useTags';
import { hydrateUrl, resolveAddress } from './address';
import type { PageRequest } from './PageRequest';
import { sendClick } from './sendClick';

const crash = 'External Web: goToExternalWeb internal crash';

/** Opens the operator's pages in the system's browser: `await openPage({ params: { uriKey } })`. */
export function useExternalWeb() {
  const stores = useStores();
  const { sendTags } = useTags();
  const traceAs = (name: string) => (error: unknown) => stores.kaleon.traceError(error, name);

  async function open({ params, tagParams }: PageRequest): Promise<void> {
    const address = resolveAddress(params, stores);
    if (!address.url) return;
    sendClick(tagParams, sendTags, traceAs(`${crash} sendTags`));
    const url = await hydrateUrl(address, params, stores);
    if (!(await links.canOpen(url))) return;
    await links.open(url);
    leavePagesOnReturn(url);
  }

  return (request: PageRequest): Promise<void> => open(request).catch(traceAs(crash));
}
