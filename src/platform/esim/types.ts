/** Android takes the whole activation code as `confirmationCode`, and no address; iOS takes its two parts. */
export interface EsimRequest {
  address: string;
  confirmationCode: string;
}

/** The phone's built-in SIM, which takes a line's profile. */
export interface Esim {
  isSupported(): Promise<boolean>;
  /**
   * Has the system download the profile, and resolves with whether it was added. Rejects with an error whose `code`
   * is "0" (the system is too old), "1" (the phone takes no plan), "2" (the system failed) or another.
   */
  setUp(request: EsimRequest): Promise<boolean>;
}
