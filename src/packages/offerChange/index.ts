export { App } from './App';
export type { AppProps } from './App';
// For hosts that draw them; no screen of the package does.
export { BasketBanner } from './components/basket/BasketDetails';
export { PaidOffer, RefundOfferBox } from './components/offers/PaidOffer';
export { OptionImpactModal } from './components/options/OptionImpactModal';
