import { soon } from '@/modules/soon';
import { RootScreens } from '@/navigation/routeNames';
import type { RouteRow } from '@/navigation/routes';

export interface AccountFormParams {
  title?: string;
  isAccountCreation?: boolean;
  isIdUnique?: boolean;
  displayOnboarding?: boolean;
  /** What the page tags of the forms have in common. */
  tag?: Record<string, string>;
}

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    PwdForgotten: AccountFormParams | undefined;
    idUnique: AccountFormParams | undefined;
  }
}

export const accountFormRoutes: RouteRow[] = [
  ...soon('password', RootScreens.FORGOTTEN_PWD_NAVIGATOR),
  ...soon('credentials', RootScreens.UNIQUE_ID_NAVIGATOR),
];
