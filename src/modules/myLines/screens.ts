import { lazyScreen } from '@/navigation/routes';

/** The screens that the cockpit of a line leads to. Each loads when it is opened. */
export const OfferScreen = lazyScreen(async () => (await import('./screens/OfferScreen')).OfferScreen);
export const OptionsScreen = lazyScreen(async () => (await import('./screens/OptionsScreen')).OptionsScreen);
