import { useStores } from '@/core/stores';
import type { KnownContract } from '@/core/utils/contracts';
import { lastInvoiceOf } from '@/screenHelpers/customer/useInvoices';
import { useProfileRights } from '@/screenHelpers/customer/useProfileRights';

import { useShownLines } from './useShownLines';

/** Whether any card lacks its invoice or its consumption. The stores tell, since most cards are not drawn. */
export function useIsAlertError(): boolean {
  const { consumptionStore, homeStore, invoicesStore, lineSelectoreStore } = useStores();
  const { isDelegated, isRestricted } = useProfileRights();
  // One that isn't in service yet has nothing to lack.
  const lines = useShownLines().filter(({ numeroTel }) => numeroTel);
  const lacksInvoice = (line: KnownContract) => !lastInvoiceOf(homeStore.lastInvoices, line);

  if (isRestricted || lines.length === 0) return false;
  if (invoicesStore.hasLostInvoices) return true;
  // The lines that are missing altogether have a notice of their own.
  if (consumptionStore.hasLostLines && !lineSelectoreStore.hasFailed) return true;
  // An invoice that is still on its way is not missing.
  if (isDelegated)
    return (homeStore.areLastInvoicesCurrent || invoicesStore.hasError) && lines.some(lacksInvoice);
  return consumptionStore.hasError || (invoicesStore.hasError && lines.some(lacksInvoice));
}
