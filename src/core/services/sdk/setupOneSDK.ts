import { one } from '@/core/config/tables/one';
import { device } from '@/platform/device';
import { engagement } from '@/platform/engagement';

/** The customer-engagement SDK itself. */
export const oneSDK = engagement;

const settings = () => {
  const { siteKey, touchpointUri, adminMode, hostname } = one;
  return device.os() === 'ios' ? one : { siteKey, touchpointUri, adminMode, hostname };
};

let isWanted = false;

/** Lets the customer-engagement SDK work as far as the customer agrees. May be called at every change. */
export async function setupOneSDK(hasConsent: boolean): Promise<void> {
  isWanted = hasConsent;
  if (hasConsent) {
    oneSDK.setLogging(false);
    await oneSDK.start(settings());
  }
  // The customer may have changed their mind while the SDK started.
  await oneSDK.setOptOut(!isWanted);
}

/** Keeps the SDK from following by itself what the customer presses; iOS has no such switch. */
export function disableInteractionTracking(): void {
  if (device.os() !== 'ios') oneSDK.disableInteractionTracking();
}
