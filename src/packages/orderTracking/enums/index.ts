export * from './afterSale';
export * from './offers';
export * from './orders';
