export { App } from './App';
export type { CalendarEntry, OrderPlatform, PageOptions } from './platform';
