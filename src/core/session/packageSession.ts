import type { IsLasting } from './SignOuts';

let signOutCount = 0;
const cleanUps = new Set<() => void>();

/** How feature packages learn of a sign-out. It stands here so that signing out loads none of their code. */
export const packageSession = {
  watch(): IsLasting {
    const begun = signOutCount;
    return () => begun === signOutCount;
  },

  /** Registers what to forget, at every sign-out from now on. */
  onEnd(cleanUp: () => void): void {
    cleanUps.add(cleanUp);
  },

  end(): void {
    signOutCount += 1;
    for (const cleanUp of cleanUps) cleanUp();
  },
};
