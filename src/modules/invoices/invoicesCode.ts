/** Everything about invoices, for one `import()` by which it arrives together, after the first sign-in. */
export { loadInvoices } from './loadInvoices';
export { InvoiceHeader } from './components/InvoiceHeader';
export { MyInvoiceTopTabNavigator } from './detail/MyInvoiceTopTabNavigator';
export { followSentPayments } from './payment/followPayment';
export { PaymentScreen } from './payment/PaymentScreen';
export { getDues } from './unpaid/debts';
export { UnpaidInvoicesScreen } from './unpaid/UnpaidInvoicesScreen';
export { InvoiceErrorScreen } from './screens/InvoiceErrorScreen';
export { InvoicesScreen } from './screens/InvoicesScreen';
export { Main } from './screens/Main';
export { forget, lacksLineInvoices, stores } from '@/packages/invoices';
