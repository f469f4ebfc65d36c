import type { Cookie } from '@/platform/cookies/types';

/** What a sign-in gives the web view, so that the operator's pages know the customer. */
export interface CookieSet {
  /** As the older sign-on sends them: "name=value; Path=/; …". */
  CORLANE_COOKIES?: string[];
  /** The access token. */
  ATK?: Cookie;
}
