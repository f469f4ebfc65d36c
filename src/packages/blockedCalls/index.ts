export { App, App as default } from './App';
export { toasterConfig } from './toasterConfig';
