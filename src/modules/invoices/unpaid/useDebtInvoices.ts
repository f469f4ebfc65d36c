import uniq from 'lodash/uniq';
import { useEffect } from 'react';

import { useStores } from '@/core/stores';
import { requestInvoices, stores } from '@/packages/invoices';
import type { InvoiceRow, UnpaidParams } from '@/packages/invoices';

import { sumsOfInvoice } from './debts';

const asksFor = (sum: string) => (invoice: InvoiceRow) => sumsOfInvoice(invoice.id).includes(sum);

/**
 * The invoices that an account owes. The list lacks those that a filter hides, and those that are older than what is on
 * view: they are asked for by themselves. For an observer.
 */
export function useDebtInvoices(debt: UnpaidParams | undefined) {
  const root = useStores();
  const { invoices, isAwaited } = stores.invoicesStore;
  const sums = (debt?.payments ?? []).flatMap(({ id }) => id || []);
  const missing = sums.filter((sum) => !invoices.some(asksFor(sum))).join();

  const others = root.invoicesStore.overdueInvoices.at(missing);
  const load = () => others.load(() => requestInvoices(root.authStore.idPerson, missing.split(',')));
  useEffect(() => {
    if (missing && !isAwaited) void load();
    // eslint-disable-next-line react-hooks/exhaustive-deps -- `load` is new at each drawing
  }, [missing, isAwaited]);

  const known = [...invoices, ...(others.value ?? [])];
  const rows = uniq(sums.flatMap((sum) => known.find(asksFor(sum)) ?? []));
  /** `others`: those that are asked for, if the list lacks any. */
  return { rows, load, ...(missing && { others }) };
}
