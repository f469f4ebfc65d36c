export { App, App as default } from './App';
export type { AppProps } from './App';
export { fallbackPosition } from './platform';
export type { Position } from './platform';
