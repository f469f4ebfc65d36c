/**
 * Small texts that other processes of the application read too, such as the one that a push starts. They are
 * kept encrypted, since a session's token may be among them.
 */
export interface SharedStorage {
  /** Chooses the file that the other calls mean. */
  setName(name: string): Promise<void>;
  setString(key: string, value: string): Promise<void>;
  /** Empty for a key that nobody wrote. */
  getString(key: string): Promise<string>;
}
