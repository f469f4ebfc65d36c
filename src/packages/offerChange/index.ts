export { App } from './App';
export type { LineChanges } from './stores/OfferStore';
// For hosts that draw them; no screen of the package does.
export { BasketBanner, BasketDetails, BasketDetailsSummary } from './components/basket/BasketDetails';
export { ChangeMyOfferScreenSkeleton } from './components/offers/ChangeMyOfferScreenSkeleton';
export { PaidOffer, RefundOfferBox } from './components/offers/PaidOffer';
export { OptionImpactModal } from './components/options/OptionImpactModal';
