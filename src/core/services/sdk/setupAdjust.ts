import { AdjustParams } from '@/core/config/constants';
import { attribution } from '@/platform/attribution';

/** Lets the attribution SDK work as far as the customer agrees. May be called at every change. */
export async function setupAdjust(hasConsent: boolean): Promise<void> {
  const { key, environment, logLevel } = AdjustParams;
  if (hasConsent) attribution.start({ key, environment, logLevel });
  attribution.setEnabled(hasConsent);
}

/** By this token of the push messages, the attribution SDK notices when the application is removed. */
export const setPushToken = (token: string): void => attribution.setPushToken(token);
