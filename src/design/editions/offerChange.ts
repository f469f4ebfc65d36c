/** For the change of an offer, and parts of a few other screens. */
export * from './classic';
export { EagerAutoComplete as AutoComplete } from './classic/EagerAutoComplete';
export { TallOptionsItem as OptionsItem } from './classic/TallOptionsItem';
export { WideOtp as Otp } from './classic/WideOtp';
export { InfoBoxHeader as BoxHeader } from './classic/InfoBoxHeader';
