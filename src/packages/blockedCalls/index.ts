export { App, App as default } from './App';
export type { AppProps } from './App';
