export type * from './afterSale';
export type * from './common';
export type * from './offers';
export type * from './orders';
