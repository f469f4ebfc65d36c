import { RootScreens } from '@/navigation/routeNames';
import { lazyScreen } from '@/navigation/routes';
import type { RouteRow } from '@/navigation/routes';

interface AccountFormParams {
  title?: string;
  isAccountCreation?: boolean;
  isIdUnique?: boolean;
  displayOnboarding?: boolean;
  skipEndModal?: boolean;
  /** What the page tags of the forms have in common. */
  tag?: Record<string, string>;
}

interface Identified extends AccountFormParams {
  /** The identifier and the family name, as they were typed. */
  id: string;
  authentName: string;
  /** A member of `TypeAction`. */
  typeAction: string;
}

/** Where a one-time code can go, and how to ask for another. */
export interface Delivery {
  noTel?: string;
  email?: string;
  regenererOtpAction: string;
}

/** Secrets: no trace, link or stored state may hold these parameters. */
interface Verified extends Identified {
  accessToken: string;
  otp: string;
  tgt_id?: string;
}

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    PwdForgotten: AccountFormParams | undefined;
    idUnique: AccountFormParams | undefined;
    Identification: AccountFormParams | undefined;
    OTPVerif: Identified & Delivery & { typeSupportEnvoiOTP?: string };
    NewPwd: Verified;
    AccountCreation: Verified;
    ScreenName: (AccountFormParams & { authentName?: string }) | undefined;
  }
}

const screen = lazyScreen(
  async () => (await import('./RootPwdForgottenNavigator')).RootPwdForgottenNavigator,
);

/** Stands in the signed-out stack too. */
export const pwdForgottenRoute: RouteRow = { name: RootScreens.FORGOTTEN_PWD_NAVIGATOR, screen };

export const accountFormRoutes: RouteRow[] = [
  pwdForgottenRoute,
  { name: RootScreens.UNIQUE_ID_NAVIGATOR, screen, initialParams: { isIdUnique: true } },
];
