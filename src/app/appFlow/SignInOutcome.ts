/** How an attempt to sign in went, and by what means it was made. */
export interface SignInOutcome {
  /** The person's id, which may be empty; false after a failure. */
  authResult: string | false;
  /** The credential came from the phone's keychain. */
  useKeychain: boolean;
  /** The customer typed a password, here or on the sign-on's page. */
  useLoginPwd: boolean;
  /** A credential that was kept was looked for. */
  hasCredential: boolean;
}
