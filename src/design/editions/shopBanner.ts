/** For the shop's banners. */
export * from './classic';
export { FineCheckbox as Checkbox } from './classic/FineCheckbox';
export { FineRadio as Radio } from './classic/FineRadio';
export { DialogSelect as Select } from './classic/DialogSelect';
export { GrowingSelector as Selector } from './classic/GrowingSelector';
export { QuietPagination as Pagination } from './classic/QuietPagination';
export { FilledCountdown as Countdown } from './classic/FilledCountdown';
export { WideStepperStep as StepperStep } from './classic/WideStepperStep';
export { FlushAccordionItem as AccordionItem } from './classic/FlushAccordionItem';
export { SteadyButton as Button } from './classic/SteadyButton';
export { TintedSticker as Sticker } from './classic/TintedSticker';
