import { openLogoutPage } from '@/auth/openLogoutPage';
import { useAppFlow } from '@/core/appFlow/useAppFlow';
import { useStores } from '@/core/stores';
import { LoginScreens } from '@/navigation/routeNames';
import { startOver } from '@/navigation/startOver';

/** Forgets the returning customer, so that somebody else can sign in: here always, in the browser if it can. */
export function useSwitchUser(): () => void {
  const stores = useStores();
  const { reset } = useAppFlow();
  return () =>
    void openLogoutPage(stores).then(() => {
      // Takes its time; whoever signs in meanwhile waits for it.
      void stores.resetUserInfo({ isForGood: true });
      reset();
      startOver(LoginScreens.INTERSTITIAL_SCREEN);
    });
}
