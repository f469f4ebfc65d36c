import { AnswerError } from '@/core/gateway/ask';

import { AuthStore } from './AuthStore';
import { config } from './config';
import { ConfigStore } from './ConfigStore';
import { DuplicatesStore } from './duplicates/DuplicatesStore';
import { FiltersStore } from './FiltersStore';
import { InvoicesStore } from './InvoicesStore';
import { InvoiceStore } from './InvoiceStore';
import { MoratoriesStore } from './moratories/MoratoriesStore';
import {
  fetchDuplicateEligibility,
  fetchInvoiceById,
  fetchInvoices,
  fetchLetterings,
  postDuplicatesRequest,
} from './requests';
import type { InvoiceRow } from './types';

/** Reads invoices that the list on view may lack. */
export async function requestInvoices(personId: string, ids: string[]): Promise<InvoiceRow[]> {
  const reading = new InvoicesStore(fetchInvoices, config.migrationDate);
  reading.contracts = stores.invoicesStore.contracts ?? [];
  await reading.fetch({ personId, ids, n: ids.length, isArdex: true, skipMoratories: true });
  if (reading.hasFailed) throw reading.httpError ?? new AnswerError(reading.errors);
  return reading.invoices;
}

/** The package's stores, one of each for the life of the process, but for `invoiceStore`. */
export const stores = {
  authStore: new AuthStore(),
  configStore: new ConfigStore(config),
  duplicatesStore: new DuplicatesStore({
    request: fetchDuplicateEligibility,
    postRequest: postDuplicatesRequest,
  }),
  filtersStore: new FiltersStore(),
  /** A new one for each reading of an invoice, so that several can be read side by side. Whoever reads it keeps it. */
  invoiceStore: () =>
    new InvoiceStore({
      request: fetchInvoiceById,
      letteringsRequest: fetchLetterings,
      migrationDate: config.migrationDate,
    }),
  invoicesStore: new InvoicesStore(fetchInvoices, config.migrationDate),
  moratoriesStore: new MoratoriesStore(),
};
