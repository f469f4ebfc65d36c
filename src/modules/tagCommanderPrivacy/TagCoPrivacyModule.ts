import { buildSettings } from '@/core/config/buildSettings';
import { consent } from '@/platform/consent';
import type { ConsentRecord } from '@/platform/consent/types';

/** The way to the consent SDK, which asks for the customer's choices and keeps them. */
export const TagCoPrivacyModule = {
  initSDK: (): Promise<void> =>
    consent.start({
      siteId: buildSettings.CONSENT_SITE_ID,
      privacyId: buildSettings.CONSENT_PRIVACY_ID,
      language: 'fr',
    }),
  acceptAllConsents: (): Promise<void> => consent.acceptAll(),
  refuseAllConsents: (): Promise<void> => consent.refuseAll(),
  sendConsent: (record: ConsentRecord): Promise<void> => consent.save(record),
  getConsentsAsJson: (): Promise<string> => consent.asJson(),
  /** Opens the privacy centre on its list of vendors, or else on that of purposes. */
  openPrivacyOnVendorScreen: (vendorScreen: boolean, title: string): Promise<void> =>
    consent.openCentre({ title, startsOnVendors: vendorScreen }),
};

/** Tells what happens to the customer's choices, however they were made. */
export const TagCoPrivacyEmitter = { addListener: consent.on };
