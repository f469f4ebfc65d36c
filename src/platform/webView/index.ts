export { NativePage as WebPage } from './NativePage';
