/** For the shop's banners. */
export * from './classic';
export { SteadyButton as Button } from './classic/SteadyButton';
