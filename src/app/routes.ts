import { pwdForgottenRoute } from '@/modules/accountForm/routes';
import { chatRoutes } from '@/modules/chat/routes';
import { developerRoutes } from '@/modules/developer';
import { signedOutRoutes, signInErrorRoutes } from '@/modules/login/routes';
import { UpdateScreen } from '@/modules/onBoarding/routes';
import { RootScreens } from '@/navigation/routeNames';
import { lazyScreen } from '@/navigation/routes';
import type { Routes } from '@/navigation/RoutesContext';

/** Every route by the navigator that shows it. A feature adds its rows in their place. */
export const routes: Routes = {
  signedIn: [
    {
      name: RootScreens.AUTHENTICATED_NAVIGATOR,
      screen: lazyScreen(async () => (await import('./signedInCode')).runSignedInCode().SignedIn),
    },
  ],
  signedOut: [...signedOutRoutes, pwdForgottenRoute, ...chatRoutes, ...developerRoutes],
  signInErrors: signInErrorRoutes,
  UpdateScreen,
};
