import { keychain } from '@/platform/keychain';

const service = 'valmorinSignInAttempt';
/** How long a customer may take on the sign-on's page, in milliseconds. */
const lifetime = 600_000;

/**
 * The verifier of the last sign-in in the browser. Android may end the application while the customer types their
 * password there: the code then starts it anew.
 */
export const signInAttempt = {
  keep: (codeVerifier: string): Promise<void> =>
    keychain.write(service, { account: String(Date.now()), secret: codeVerifier }, { isProtected: false }),

  /** Gives the verifier once. A link that nobody waits for finds none. */
  async take(): Promise<{ codeVerifier: string; isLate: boolean } | undefined> {
    const kept = await keychain.read(service);
    if (!kept) return undefined;
    await keychain.remove(service);
    return { codeVerifier: kept.secret, isLate: Date.now() > Number(kept.account) + lifetime };
  },
};
