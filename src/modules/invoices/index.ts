export { forgetInvoices, getUserInvoices } from './openInvoices';
export { RootStore } from './RootStore';
