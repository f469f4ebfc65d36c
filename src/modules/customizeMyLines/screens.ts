import { lazyScreen } from '@/navigation/routes';

/** The first launch embeds it with `isOnboarding`, below its own header. */
export const RenameAllLinesScreen = lazyScreen<{ isOnboarding?: boolean }>(
  async () => (await import('./screens/RenameAllLinesScreen')).RenameAllLinesScreen,
);
