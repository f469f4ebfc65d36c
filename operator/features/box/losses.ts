import type { Context, Next } from 'hono';

import { refuse } from './http';
import type { WithBox } from './settingsApi';

/**
 * What can happen to the connection in the middle of a change:
 * session  the box or the operator no longer knows the session, and refuses the write
 * response the write is done, and its response gets lost
 * wifi     the write is done, and then the phone is off the Wi-Fi of the box
 */
export type Loss = 'session' | 'response' | 'wifi';

interface Losses {
  endSession: () => void;
  leaveWifi?: () => void;
  /** What the application gets in place of a response that was lost. */
  lose: () => never | Promise<never>;
}

/** Lets happen what the box was told, once. */
export const sufferLoss =
  (lossesOf: (context: Context<WithBox>) => Losses) => async (context: Context<WithBox>, next: Next) => {
    const { box } = context.var;
    const loss = context.req.method === 'GET' ? undefined : box.takeLoss();
    if (!loss) return next();
    const { endSession, leaveWifi, lose } = lossesOf(context);
    if (loss === 'session') {
      endSession();
      return refuse(401, 'No session');
    }
    await next();
    if (loss === 'response') return lose();
    leaveWifi?.();
  };
