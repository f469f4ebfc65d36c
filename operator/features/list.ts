// One line for each folder beside this file.
export { cardProvider } from './cardProvider';
export { notices } from './notices';
