import type { RootStore } from '@/core/stores';

import { isDenied, isUnanswered, refusedStatusOf } from './apiClient';
import type { BoxResult } from './attempt';

export interface Tokens {
  token: string;
  expirationDate: string;
  /** Empty, unless a pairing has brought one. */
  refreshToken: string;
}

interface Failure extends BoxResult {
  success: false;
  /** The box itself gives no token, as opposed to failing or being silent. */
  isDenied: boolean;
}

/** Runs a request for tokens. It never rejects. */
export async function requestTokens(
  { kaleon }: RootStore,
  name: string,
  request: () => Promise<Tokens>,
): Promise<({ success: true } & Tokens) | Failure> {
  try {
    return { success: true, ...(await request()) };
  } catch (error) {
    // The box refuses a grant with 400, also until its button is pressed.
    const isRefusedGrant = refusedStatusOf(error) === 400;
    if (!isRefusedGrant) kaleon.traceError(error, name);
    return {
      success: false,
      isUnanswered: isUnanswered(error),
      isDenied: isRefusedGrant || isDenied(error),
    };
  }
}
