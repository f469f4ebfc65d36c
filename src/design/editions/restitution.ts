/** For the return of equipment. */
export * from './classic';
export { SpacedRange as Range } from './classic/SpacedRange';
export { EagerAutoComplete as AutoComplete } from './classic/EagerAutoComplete';
export { NarrowChatWindowMessage as ChatWindowMessage } from './classic/NarrowChatWindowMessage';
export { PricingPlanStickerNative as PricingPlanSticker } from './classic/PricingPlanStickerNative';
export { Toaster as ToasterProvider } from './classic/Toaster';
export { CircleIcon, StatusIcon, TextIcon } from './classic/IconForms';
