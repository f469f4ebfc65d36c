// One line for each folder beside this file.
export { box } from './box';
export { blockedCalls } from './blockedCalls';
export { cardProvider } from './cardProvider';
export { account } from './account';
export { equipmentReturn } from './equipmentReturn';
export { esim } from './esim';
export { holderChange } from './holderChange';
export { geocoder } from './geocoder';
export { invoicePayments } from './invoicePayments';
export { notices } from './notices';
export { technicianVisit } from './technicianVisit';
export { manageLines } from './manageLines';
export { help } from './help';
export { offerChange } from './offerChange';
export { orderTracking } from './orderTracking';
export { identity } from './identity';
export { chat } from './chat';
