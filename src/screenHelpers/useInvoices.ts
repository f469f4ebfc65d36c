import { useStores } from '@/core/stores';
import type { LastInvoice } from '@/core/types/invoice';
import { nationalize } from '@/core/utils/phoneNumbers';

/** The last invoice of a line; without an id, of the current one. */
export function useInvoices(contractId?: string): { displayedInvoice: LastInvoice | undefined } {
  const { homeStore, lineSelectoreStore } = useStores();
  const contract = contractId
    ? lineSelectoreStore.contracts?.find(({ id }) => id === contractId)
    : lineSelectoreStore.currentContract;
  const number = nationalize(contract?.numeroTel);
  const invoices = Object.values(homeStore.lastInvoices).flat();
  return { displayedInvoice: invoices.find(({ lines }) => !!number && lines?.includes(number)) };
}
