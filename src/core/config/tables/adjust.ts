import { buildSettings } from '../buildSettings';

/** The settings of the attribution SDK. */
export const AdjustParams = {
  key: buildSettings.ADJUST_APP_TOKEN,
  environment: 'production',
  logLevel: 'error',
  /** The vendor's id in the customer's consent. */
  privacyConsentmentKey: '101',
} as const;

/** The events that the attribution SDK counts, by their tokens at the vendor. */
export const AdjustEventValue = {
  boxHandler: buildSettings.ADJUST_BOX_HANDLER,
  consumption: buildSettings.ADJUST_CONSUMPTION,
  home: buildSettings.ADJUST_HOME,
  invoices: buildSettings.ADJUST_INVOICES,
  loginFirstTime: buildSettings.ADJUST_LOGIN_FIRST_TIME,
  myAccount: buildSettings.ADJUST_MY_ACCOUNT,
  shopping: buildSettings.ADJUST_SHOPPING,
  signIn: buildSettings.ADJUST_SIGN_IN,
};
