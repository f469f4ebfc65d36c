/** Other applications on the phone, each known by an address of a scheme of its own. */
export interface Applications {
  /** Whether there is one that an address belongs to; an empty address belongs to none. */
  canOpenApp(address: string): Promise<boolean>;
  openApp(address: string): Promise<void>;
}
