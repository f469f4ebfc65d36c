/** The identifiers under which the stores know the application. */
export interface StoreIds {
  androidPackage: string;
  appleId: string;
}

export interface StoreReview {
  /**
   * Asks for a rating inside the application, or shows its page in the store where that can't be. The system
   * may decide to ask nothing. Rejects when neither could be shown.
   */
  ask(ids: StoreIds): Promise<void>;
  /** Shows the application's page in the store. */
  openPage(ids: StoreIds): Promise<void>;
}
