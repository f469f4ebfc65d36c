/** For the blocking of calls: the application's own line, with colours of its own. */
export * from '../app';
export { CheckboxList } from './blockedCalls/CheckboxList';
export { CheckboxTile } from './blockedCalls/CheckboxTile';
export { Input } from './blockedCalls/Input';
export { Price } from './blockedCalls/Price';
export { TesseraColor } from './blockedCalls/colors';
export { isIOS, isMobile } from './blockedCalls/platform';
