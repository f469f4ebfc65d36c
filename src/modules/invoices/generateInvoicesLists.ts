import type { InvoiceRow } from '@/packages/invoices';

interface InvoicesLists {
  /** The newest month of those that are given. */
  displaydCurrentInvoices: InvoiceRow[];
  /** It is the month that the visit began with, and stands apart. */
  haslatestInvoices: boolean;
  otherInvoices: InvoiceRow[];
}

/**
 * Sets the newest month apart from the others. Which month that is is remembered at first sight, so that the
 * newest month of an old year doesn't pass for it under a filter.
 */
export function generateInvoicesLists(
  grouped: Record<string, InvoiceRow[]>,
  remembered: InvoiceRow[],
  remember: (latest: InvoiceRow[]) => void,
): InvoicesLists {
  const [first, ...older] = Object.values(grouped);
  if (!first) return { displaydCurrentInvoices: [], haslatestInvoices: false, otherInvoices: [] };

  const isFirstSight = remembered.length === 0;
  if (isFirstSight) remember(first);
  const haslatestInvoices =
    isFirstSight || first.some(({ id }) => remembered.some((known) => known.id === id));
  return {
    displaydCurrentInvoices: first,
    haslatestInvoices,
    otherInvoices: (haslatestInvoices ? older : [first, ...older]).flat(),
  };
}
