import { observable, runInAction } from 'mobx';

import type { IsLasting } from './SignOuts';

/** Observed, so that a screen draws anew when what it shows belongs to somebody who has left. */
const signOutCount = observable.box(0);
const cleanUps = new Set<() => void>();

/** How feature packages learn of a sign-out. It stands here so that signing out loads none of their code. */
export const packageSession = {
  watch(): IsLasting {
    const begun = signOutCount.get();
    return () => begun === signOutCount.get();
  },

  /** Registers what to forget, at every sign-out from now on. */
  onEnd(cleanUp: () => void): void {
    cleanUps.add(cleanUp);
  },

  end(): void {
    runInAction(() => signOutCount.set(signOutCount.get() + 1));
    for (const cleanUp of cleanUps) cleanUp();
  },
};
