/** The system's settings. */
export interface Settings {
  /** Opens the application's own page: permissions, notices, storage. */
  openApplicationPage(): Promise<void>;
}
