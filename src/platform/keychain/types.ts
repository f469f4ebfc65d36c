export interface KeychainEntry {
  account: string;
  secret: string;
}

/** What the system shows while it waits for a finger or a face. */
export interface KeychainPrompt {
  title: string;
  subtitle: string;
  cancel: string;
}

export type Biometry = 'fingerprint' | 'face' | 'iris';

/** The answers of a phone that asks before an application may use face recognition; others have none. */
export type FaceIdPermission = 'granted' | 'denied' | 'blocked' | 'unavailable';

/**
 * The system's safe for small secrets. An entry has a service name; a protected one opens only to the
 * biometry of the phone's owner. Writing never asks for it, so a secret can be renewed behind the scenes.
 */
export interface Keychain {
  /**
   * Replaces the service's entry. Neither text may be empty. As long as the protection stays what it was, an
   * application that is killed meanwhile finds the old entry or the new one.
   */
  write(service: string, entry: KeychainEntry, options: { isProtected: boolean }): Promise<void>;
  /**
   * Shows the prompt only for a protected entry, and rejects when the person cancels it. An absent entry
   * gives false.
   */
  read(service: string, prompt?: KeychainPrompt): Promise<KeychainEntry | false>;
  /** Succeeds for an absent entry too. */
  remove(service: string): Promise<void>;
  /** What the phone can recognise, whether or not somebody set it up. */
  sensor(): Promise<Biometry | null>;
  /** What the owner set up; null when nothing could answer a prompt. */
  enrolledBiometry(): Promise<Biometry | null>;
  faceIdPermission(): Promise<FaceIdPermission>;
  requestFaceIdPermission(): Promise<FaceIdPermission>;
}
