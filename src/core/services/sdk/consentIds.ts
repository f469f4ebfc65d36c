// Apart from the set-ups, so that asking for a consent loads no SDK. The attribution SDK's id is one of its
// settings, `AdjustParams`.

/** The network-quality SDK's id in the customer's consent. */
export const nuvixPrivacyConsentmentKey = '102';

/** The customer-engagement SDK's id in the customer's consent. */
export const onePrivacyConsentmentKey = '33';

/** The id that personalised banners go by, although their SDK has its own. */
export const bannersPrivacyConsentmentKey = '102';
