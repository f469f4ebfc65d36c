/** A cookie as the web view's cookie store takes it. */
export interface CookieRecord {
  name: string;
  value: string;
  path?: string;
  domain?: string;
  /** In the format `COOKIE_DATE_FORMAT`. */
  expires?: string;
  secure?: boolean;
  httpOnly?: boolean;
}

/** What a sign-in gives the web view, so that the operator's pages know the customer. */
export interface CookieSet {
  /** As the older sign-on sends them: "name=value; Path=/; …". */
  CORLANE_COOKIES?: string[];
  /** The access token. */
  ATK?: CookieRecord;
}
