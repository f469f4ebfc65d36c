export { sharedStorage } from './inKeychain';
