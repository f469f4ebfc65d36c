/** For the change of an offer, and parts of a few other screens. */
export * from './classic';
export { InfoBoxHeader as BoxHeader } from './classic/InfoBoxHeader';
