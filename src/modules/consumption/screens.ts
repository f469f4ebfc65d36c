import { lazyScreen } from '@/navigation/routes';

/** Loads when it is opened. */
export const ConsumptionScreen = lazyScreen(
  async () => (await import('./screens/ConsumptionScreen')).ConsumptionScreen,
);
