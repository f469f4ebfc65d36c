/** For the blocking of calls: the application's own line, with colours of its own. */
export * from '../app';
export { TesseraColor } from './blockedCalls/colors';
export { isIOS, isMobile } from './blockedCalls/platform';
