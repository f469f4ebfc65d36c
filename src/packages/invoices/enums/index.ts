export * from './contracts';
export * from './duplicates';
export * from './invoices';
export * from './payments';
export * from './technical';
