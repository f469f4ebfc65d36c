/** Puts the phone on a Wi-Fi network. */
export interface Wifi {
  /**
   * Rejects when the person declines, or the network isn't joined. From then on all of the application's requests
   * go through that network, whatever the system prefers, until `release`.
   */
  join(name: string, key: string): Promise<void>;
  /** From the start of a `join` until its failure or the release. */
  isHeld(): boolean;
  release(): Promise<void>;
}
