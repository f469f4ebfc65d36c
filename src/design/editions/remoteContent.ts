/** For content that the operator writes: its tags are names of this edition. */
export * from './classic';
export { EagerAutoComplete as AutoComplete } from './classic/EagerAutoComplete';
export { TallOptionsItem as OptionsItem } from './classic/TallOptionsItem';
export { InfoBoxHeader as BoxHeader } from './classic/InfoBoxHeader';
