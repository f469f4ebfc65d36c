import { useProvidedGraphClient } from '@/core/gateway/GraphClientProvider';
import { useStores } from '@/core/stores';
import type { PageRequest } from '@/screenHelpers/webPages/PageRequest';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { reloadLines } from './reloadLines';

/** Opens a page on which a line's plan, options or number may change: the lines are read again after it. */
export function useLinePage() {
  const stores = useStores();
  const client = useProvidedGraphClient();
  const openPage = useWebView();
  return ({ readAfter = () => reloadLines(stores, client), ...request }: PageRequest): Promise<void> =>
    openPage({ readAfter, ...request });
}
