// One line for each folder beside this file.
export { notices } from './notices';
