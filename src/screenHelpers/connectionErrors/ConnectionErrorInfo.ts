import type { RootScreens } from '@/navigation/routeNames';

/** What a customer sees of a failed sign-in, and can do about it. */
export interface ConnectionErrorInfo {
  /** The failure takes a whole screen; otherwise it is a notice on the screen where the customer is. */
  isErrorScreen: boolean;
  title?: string;
  subtitle?: string;
  /** Informs, under the subtitle. */
  linkContent?: string;
  /** The primary button; without a label, the screen has one of its own. */
  ctaContent?: string;
  ctaFunction?: () => void;
  secondCtaContent?: string;
  secondCtaFunction?: () => void;
  /** It may be over by itself: the sign-in is tried again when the network or the customer is back. */
  mayPass?: boolean;
  /** The sign-in is locked for a while from now on. */
  lockDate?: boolean;
  sendTags?: () => void;
  /** The screen to show in place of the ordinary one. */
  navigationScreenName?: typeof RootScreens.CRITICAL_ERROR;
}
