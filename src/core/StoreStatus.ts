/** How far a store's data is. A store starts OFFLINE, and a reset brings it back there. */
export enum StoreStatus {
  /** Nothing is loaded yet. */
  OFFLINE,
  /** The data is loaded and current. */
  ONLINE,
  /** The last load failed. */
  ERROR,
  /** There is data, to be fetched again at the next occasion. */
  STALE,
  LOADING,
}
