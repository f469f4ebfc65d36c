// One line for each folder beside this file.
export { blockedCalls } from './blockedCalls';
export { cardProvider } from './cardProvider';
export { account } from './account';
export { geocoder } from './geocoder';
export { notices } from './notices';
