/** For the shop's banners. */
export * from './classic';
export { FlushAccordionItem as AccordionItem } from './classic/FlushAccordionItem';
export { SteadyButton as Button } from './classic/SteadyButton';
export { TintedSticker as Sticker } from './classic/TintedSticker';
