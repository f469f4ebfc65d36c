// What draws a content is left out: it brings every component, and loads with the first content.
export { Banner } from './components/Banner';
export { HomeCustomizedBanner } from './components/HomeCustomizedBanner';
export { InteractionStudio } from './components/InteractionStudio';
export { keyBanner } from './keyBanner';
export { formatAnalyticsPosition, shouldDisplayIs } from './rules';
export { useInteractionStudio } from './useInteractionStudio';
