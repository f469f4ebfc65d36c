/** For content that the operator writes: its tags are names of this edition. */
export * from './classic';
export { InfoBoxHeader as BoxHeader } from './classic/InfoBoxHeader';
