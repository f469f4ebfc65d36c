/**
 * Everything about invoices, for one `import()` by which it arrives together, after the first sign-in. The
 * bundler loads with the first screen whatever two of them share, so the screens too come through this file.
 */
export { loadInvoices } from './loadInvoices';
export { InvoiceErrorScreen } from './screens/InvoiceErrorScreen';
export { InvoicesScreen } from './screens/InvoicesScreen';
export { forget, stores } from '@/packages/invoices';
