export interface UserAgent {
  /** What the device's web views call themselves to servers. Android gives its HTTP client's name instead. */
  ofWebViews(): Promise<string>;
}
