export interface UserAgent {
  /** What the device's web views call themselves to servers. */
  ofWebViews(): Promise<string>;
}
