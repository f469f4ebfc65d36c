import { graphClientFor } from '@/core/gateway/useGraphClient';
import { useStores } from '@/core/stores';
import type { PageRequest } from '@/screenHelpers/webPages/PageRequest';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { reloadLines } from './reloadLines';

/** Opens a page on which a line's plan, options or number may change: the lines are read again after it. */
export function useLinePage() {
  const stores = useStores();
  const openPage = useWebView();
  // The session may be renewed while the page is open.
  const reload = () => reloadLines(stores, graphClientFor(stores));
  return ({ readAfter = reload, ...request }: PageRequest): Promise<void> =>
    openPage({ readAfter, ...request });
}
