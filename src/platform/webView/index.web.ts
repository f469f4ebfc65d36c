export { FramedPage as WebPage } from './FramedPage';
