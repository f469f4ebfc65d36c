import { useCallback, useEffect } from 'react';

import { getXBenchValue } from '@/core/config/environments';
import { useProvidedGraphClient } from '@/core/gateway/GraphClientProvider';
import { onRecovery } from '@/core/session/recoveries';
import { useStores } from '@/core/stores';
import { StoreStatus } from '@/core/StoreStatus';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { useFocusEffect } from '@/screenHelpers/screen/useFocusEffect';
import { useHealing } from '@/screenHelpers/screen/useHealing';

import { reloadLines } from './reloadLines';

/**
 * For observing screens about lines: once the lines are loaded, asks for what belongs to them, after every load
 * anew. What failed is asked for again when the customer comes back.
 */
export function useLineDetails(): void {
  const stores = useStores();
  const client = useProvidedGraphClient();
  const { authStore, benchStore, kaleon, myLinesStore } = stores;
  const { currentContractId, edition, failedDetails, hasEligibilityError, hasMissingDetails, storeStatus } =
    myLinesStore;
  const isOnline = storeStatus === StoreStatus.ONLINE;

  useFocusEffect(
    (isFocused) => {
      if (!isFocused || !myLinesStore.isCurrentLineIncomplete) return;
      void reloadLines(stores, client);
    },
    // A load that fails must not start the next one.
    [],
  );

  function loadDetails() {
    if (!hasMissingDetails) return;
    myLinesStore
      .fetchProductsAndRecommendedOptions(client, kaleon, getXBenchValue(benchStore), authStore.idPerson)
      .catch((error: unknown) => kaleon.traceError(error, 'useLineDetails'));
  }

  const retryDetails = useEffectEvent(loadDetails);

  // Also while another screen covers this one, since that may be about the same lines.
  useFocusEffect(loadDetails, [edition, hasMissingDetails]);
  useEffect(() => (failedDetails.length > 0 ? onRecovery(retryDetails) : undefined), [failedDetails]);

  const loadUserChange = useCallback(() => {
    if (isOnline && currentContractId) {
      void myLinesStore.fetchEligibilityChangeUser(client, currentContractId, kaleon);
    }
  }, [client, currentContractId, isOnline, kaleon, myLinesStore]);
  useEffect(loadUserChange, [loadUserChange]);
  useHealing(hasEligibilityError, loadUserChange);
}
