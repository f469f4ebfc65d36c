import { offer } from '../standIn/outsideWorld';
import { showSystemDialog } from '../standIn/systemDialog';
import { ownConsent } from './ownConsent';
import type { Consent, ConsentRecord } from './types';

const own = ownConsent(showSystemDialog);

export const consent: Consent = own;

/** `window.device.giveConsent({ PRIVACY_VEN_102: '1' })`, as if chosen in the privacy centre. */
offer('giveConsent', (record: ConsentRecord) => own.save(record));
offer('outdateConsent', () => own.tell('consentOutdated', undefined));
offer('changeConsentCategories', () => own.tell('consentCategoryChanged', undefined));
