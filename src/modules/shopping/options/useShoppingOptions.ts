import { useCallback } from 'react';

import { TypeLines } from '@/core/enums';
import { useProvidedGraphClient } from '@/core/gateway/GraphClientProvider';
import { useStores } from '@/core/stores';
import { useFocusEffect } from '@/screenHelpers/screen/useFocusEffect';

/**
 * Asks for the options of mobile lines as soon as these are known, and returns the retry. For an observing component.
 */
export function useShoppingOptions(): () => Promise<unknown> {
  const { myLinesStore, shoppingStore } = useStores();
  const client = useProvidedGraphClient();
  const { accountType, fetchOptions } = shoppingStore;
  const contracts = myLinesStore.data?.contratsSignes ?? myLinesStore.data?.contratsUtilises;

  const load = useCallback(async () => {
    if (contracts && accountType !== TypeLines.FAI) await fetchOptions(client, contracts);
  }, [accountType, client, contracts, fetchOptions]);

  useFocusEffect((isFocused) => void (isFocused && load()), [load]);
  return load;
}
