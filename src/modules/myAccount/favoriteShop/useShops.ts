import { useStores } from '@/core/stores';

import { useFetch } from '../useVisit';

/** The two fetches behind every view of the shops. */
export function useShops() {
  const { favoriteShopStore, myAccountStore } = useStores();
  return {
    fetchShops: useFetch(favoriteShopStore.fetchShopListData),
    locate: useFetch((client, id) => favoriteShopStore.fetchReferencePosition(myAccountStore, client, id)),
  };
}
