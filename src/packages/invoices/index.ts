/** The operator's invoices, for any application that sets the package up with a person and their access token. */
export { invoiceContract } from '@/core/services/invoiceContract';
export * from './billing';
export type { ClientError } from './client';
export { clientConfig } from './config';
export type { HistoryItem } from './detail/history';
export type { InvoiceDetails, LineDetails } from './detail/mappers';
export * from './enums';
export type { InvoiceStore } from './InvoiceStore';
export { lacksLineInvoices } from './list/failures';
export { forget, setup } from './setup';
export { requestInvoices, stores } from './stores';
export type * from './types';
