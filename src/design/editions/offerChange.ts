/** For the change of an offer, and parts of a few other screens. */
export * from './classic';
export { EagerAutoComplete as AutoComplete } from './classic/EagerAutoComplete';
export { TallOptionsItem as OptionsItem } from './classic/TallOptionsItem';
export { CheckedInfoBlockHeader as InfoBlockHeader } from './classic/CheckedInfoBlockHeader';
export { SpacedRange as Range } from './classic/SpacedRange';
export { WideOtp as Otp } from './classic/WideOtp';
export { NarrowChatWindowMessage as ChatWindowMessage } from './classic/NarrowChatWindowMessage';
export { PricingPlanStickerNative as PricingPlanSticker } from './classic/PricingPlanStickerNative';
export { Toaster as ToasterProvider } from './classic/Toaster';
export { UntintedModal as Modal } from './classic/UntintedModal';
export { InfoBoxHeader as BoxHeader } from './classic/InfoBoxHeader';
