/**
 * The key that decrypts the secrets of the configuration. It comes with the application and not with its
 * code or its settings, so that whoever reads those, the configuration service's documents or a trace finds
 * nothing of use. It is no protection from somebody who takes the application itself apart: a secret that no
 * customer may ever learn belongs on a server.
 */
export interface DeviceKey {
  /** 16 characters. */
  getKey(): Promise<string>;
}
