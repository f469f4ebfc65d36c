/** Where the customer stands on this device. The texts are stored, so they never change. */
export enum userState {
  /** Never signed in. */
  firstLaunch = 'firstLaunch',
  connected = 'connected',
  disconnected = 'disconnected',
}
