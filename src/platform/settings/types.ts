/** The system's settings. */
export interface Settings {
  /** Opens the application's own page: permissions, notices, storage. */
  openApplicationPage(): Promise<void>;
  /** Opens the page where the person allows the application's notices, or no longer. */
  openNoticePage(): Promise<void>;
  /** Opens the page of the flight mode and the mobile network. */
  openNetworkPage(): Promise<void>;
  openWifiPage(): Promise<void>;
}
