import { buildSettings } from '../buildSettings';

/** The settings of the customer-engagement SDK. */
export const one = {
  adminMode: false,
  apiKey: buildSettings.ONE_API_KEY,
  hostname: buildSettings.ONE_HOSTNAME,
  sharedSecret: buildSettings.ONE_SHARED_SECRET,
  siteKey: buildSettings.ONE_SITE_KEY,
  touchpointUri: 'ardex://espaceclient',
  userId: buildSettings.ONE_USER_ID,
};
