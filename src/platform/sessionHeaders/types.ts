/** The headers by which the application keeps a session's cookie itself, instead of leaving it to a jar. */
export interface SessionHeaders {
  /** Brings a cookie in a response. */
  setCookie: string;
  /** Sends it back in a request. */
  cookie: string;
}
