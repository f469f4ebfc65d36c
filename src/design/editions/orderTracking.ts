/** For the tracking of orders. */
export * from './classic';
