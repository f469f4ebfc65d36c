/*
 * Sets the outside SDKs up with the consents kept in `tagCoPrivacyStore` and reacts when these
 * change. `setUpByConsent` covers network quality and marketing from what the store holds at that
 * moment. `followConsents` registers listeners that write a new choice into the store and run the
 * marketing part again, or bring the consent dialog back.
 */
import { AdjustParams } from '@/core/config/constants';
import { getGeolocPermission } from '@/core/services/getGeolocPermission';
import { nuvixPrivacyConsentmentKey, onePrivacyConsentmentKey } from '@/core/services/sdk/consentIds';
import { setupAdjust } from '@/core/services/sdk/setupAdjust';
import { disableInteractionTracking, setupOneSDK } from '@/core/services/sdk/setupOneSDK';
import { setupNuvix } from '@/core/services/sdk/setupNuvix';
import type { RootStore } from '@/core/stores';
import type { ConsentService } from '@/modules/tagCommanderPrivacy';
import { device } from '@/platform/device';

type Consents = Pick<RootStore, 'kaleon' | 'tagCoPrivacyStore'>;

async function setUpNetworkQuality({ kaleon, tagCoPrivacyStore }: Consents): Promise<void> {
  const hasConsent = tagCoPrivacyStore.getConsentmentForID(nuvixPrivacyConsentmentKey);
  // On iOS the SDK itself would ask where the phone is, at a moment when nobody expects it.
  const mayStart = device.os() === 'android' || (await getGeolocPermission()).includes('granted');
  // A refusal is passed on everywhere; only a consent can be held back. On iOS with consent but no
  // location permission nothing is called, while without consent `setupNuvix` gets false.
  if (mayStart || !hasConsent) await setupNuvix(hasConsent, kaleon.graphInstanceLogger);
}

async function setUpMarketing({ tagCoPrivacyStore }: Consents): Promise<void> {
  // Taken off the store and called on its own, so this method must work without `this`.
  const { getConsentmentForID } = tagCoPrivacyStore;
  await Promise.all([
    setupAdjust(getConsentmentForID(AdjustParams.privacyConsentmentKey)),
    setupOneSDK(getConsentmentForID(onePrivacyConsentmentKey)),
  ]);
}

/** Lets every outside SDK work as far as the customer agreed. */
export async function setUpByConsent(consents: Consents): Promise<void> {
  // Both parts start together. If one fails, the caller gets the error while the other carries on.
  await Promise.all([setUpNetworkQuality(consents), setUpMarketing(consents)]);
}

/** Takes the customer's choices over as they are made. */
export function followConsents(consents: Consents, emitter: ConsentService['TagCoPrivacyEmitter']): void {
  const { kaleon, tagCoPrivacyStore } = consents;
  const askAgain = () => tagCoPrivacyStore.setDisplayRgpdModal(true);
  disableInteractionTracking();
  emitter.addListener('consentUpdated', (record) => {
    // Must come before `setUpMarketing`, which reads the consents back from the store and would
    // otherwise pass on the former choice.
    tagCoPrivacyStore.setPrivacy(record);
    tagCoPrivacyStore.setDisplayRgpdModal(false);
    // Nothing here waits for the promise, so a failure has to be caught on the spot.
    setUpMarketing(consents).catch((error: unknown) => kaleon.traceError(error, 'consentUpdated'));
  });
  emitter.addListener('consentCategoryChanged', askAgain);
  emitter.addListener('consentOutdated', askAgain);
}
