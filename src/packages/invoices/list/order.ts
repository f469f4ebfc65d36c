import { DATE_MONTH_YEAR_FULL } from '@/core/utils/datePatterns';
import { isCorrectDate, readDate } from '@/core/utils/dates';
import { group } from '@/core/utils/values';

import { formatDate } from '../billing/formats';
import { InvoicesOrder } from '../enums';
import type { InvoiceRow } from '../types';

/** Rows of one date keep their order; those without a date come last, whichever way the others go. */
export function sortByDate(rows: InvoiceRow[], order: InvoicesOrder): InvoiceRow[] {
  const timed = rows.map((row) => ({
    row,
    time: isCorrectDate(row.date) ? readDate(row.date!).getTime() : null,
  }));
  const dated = timed.filter((entry): entry is { row: InvoiceRow; time: number } => entry.time !== null);
  dated.sort((a, b) => (order === InvoicesOrder.DESC ? b.time - a.time : a.time - b.time));
  return [...dated, ...timed.filter(({ time }) => time === null)].map(({ row }) => row);
}

/** "mars 2024" and its invoices, month by month in the order of the rows. */
export const groupByMonth = (rows: InvoiceRow[]): Record<string, InvoiceRow[]> =>
  group(rows, ({ date }) => formatDate(date, DATE_MONTH_YEAR_FULL));
