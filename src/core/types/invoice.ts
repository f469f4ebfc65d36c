import type { Answered } from './Answered';

/** What the home screen shows of an invoice. */
export type LastInvoice = Answered<{
  id: string;
  /** In euros, with taxes. */
  amount: number;
  date: string;
  /** The numbers that it is for, as they are dialled in France. */
  lines: string[];
}>;

/** Invoices by their months, the latest first. */
export type LastInvoices = Record<string, LastInvoice[]>;
