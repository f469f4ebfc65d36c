declare module '@/core/stores' {
  interface RootStore {
    readonly signOuts: SignOuts;
  }
}

/** Whether the session in which something began still lasts. */
export type IsLasting = () => boolean;

/**
 * Parts one person's time in the application from the next one's. What takes long asks at its beginning, and again before
 * it writes anything:
 *
 *     const isLasting = stores.signOuts.watch();
 *     const answer = await …;
 *     if (isLasting()) this.answer = answer;
 *
 * `Fetched`, `Sending` and the clients see to that by themselves. Code without the stores has `packageSession`.
 */
export class SignOuts {
  private count = 0;
  private running: Promise<unknown> = Promise.resolve();

  watch = (): IsLasting => {
    const begun = this.count;
    return () => begun === this.count;
  };

  /** Ends the session at once; the person is forgotten when the promise settles. */
  begin(forget: () => Promise<void>): Promise<void> {
    this.count += 1;
    const forgotten = forget();
    this.running = Promise.allSettled([this.running, forgotten]);
    return forgotten;
  }

  /** Settles when nobody is being signed out. Whoever signs in waits for it. */
  async settled(): Promise<void> {
    await this.running;
  }
}
