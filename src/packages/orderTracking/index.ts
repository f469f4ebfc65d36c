export { App } from './App';
export type { CalendarEntry, OrderPlatform, PageOptions, SentPayments } from './platform';
