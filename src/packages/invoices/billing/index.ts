export * from './contracts';
export { formatDate, formatPhoneNumber } from './formats';
export * from './invoices';
export * from './links';
export * from './moratories';
export * from './payments';
export * from './purchases';
export * from './status';
export * from './unpaid';
