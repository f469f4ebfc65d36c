export type OperatingSystem = 'android' | 'ios';

export interface Device {
  os(): OperatingSystem;
  /** The version of the system; on Android its API level. */
  osVersion(): string;
  maker(): string;
  /** The maker's identifier of the model. */
  model(): string;
  /** The version of the application. */
  appVersion(): string;
  /** The number of the phone's own line; empty where the system doesn't tell it. */
  phoneNumber(): Promise<string>;
}
