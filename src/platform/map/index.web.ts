export { BrowserMap as MapView } from './BrowserMap';
