import { useStores } from '@/core/stores';
import type { PageRequest } from '@/screenHelpers/webPages/PageRequest';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { useFetch } from './useVisit';

/** Opens a page on which the customer changes what the operator knows of them. All of that is read again after it. */
export function useAccountPage() {
  const stores = useStores();
  const openPage = useWebView();
  const readAfter = useFetch((client, idPerson) =>
    stores.myAccountStore.readAgain({ stores, client, idPerson }),
  );
  return (request: PageRequest): Promise<void> => openPage({ readAfter, ...request });
}
