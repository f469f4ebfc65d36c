import { useStores } from '@/core/stores';
import type { Maybe } from '@/core/types/Answered';
import type { Contract } from '@/core/types/contract';
import type { LastInvoice, LastInvoices } from '@/core/types/invoice';
import { nationalize } from '@/core/utils/phoneNumbers';

/** The latest of the invoices that covers a contract's number. */
export function lastInvoiceOf(invoices: LastInvoices, contract: Maybe<Contract>): LastInvoice | undefined {
  const number = nationalize(contract?.numeroTel);
  if (!number) return undefined;
  return Object.values(invoices)
    .flat()
    .find(({ lines }) => lines?.includes(number));
}

/** The last invoice of a line; without an id, of the current one. */
export function useInvoices(contractId?: string): { displayedInvoice: LastInvoice | undefined } {
  const { homeStore, lineSelectoreStore } = useStores();
  const contract = contractId
    ? lineSelectoreStore.contracts?.find(({ id }) => id === contractId)
    : lineSelectoreStore.currentContract;
  return { displayedInvoice: lastInvoiceOf(homeStore.lastInvoices, contract) };
}
