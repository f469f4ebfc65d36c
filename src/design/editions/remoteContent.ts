/** For content that the operator writes: its tags are names of this edition. */
export * from './classic';
export { EagerAutoComplete as AutoComplete } from './classic/EagerAutoComplete';
export { TallFirstOptionsItem as OptionsItem } from './classic/TallFirstOptionsItem';
export { CheckedInfoBlockHeader as InfoBlockHeader } from './classic/CheckedInfoBlockHeader';
export { SpacedRange as Range } from './classic/SpacedRange';
export { NarrowChatWindowMessage as ChatWindowMessage } from './classic/NarrowChatWindowMessage';
export { PricingPlanStickerNative } from './classic/PricingPlanStickerNative';
export { PricingPlanStickerNative as PricingPlanSticker } from './classic/PricingPlanStickerNative';
export { Toaster as ToasterProvider } from './classic/Toaster';
export { UntintedModal as Modal } from './classic/UntintedModal';
export { InfoBoxHeader as BoxHeader } from './classic/InfoBoxHeader';
export { LargeText as Text } from './classic/LargeText';
