/**
 * The toggle service's name for each feature flag. Some toggles are also asked for directly, under the same
 * names.
 */
export const flag = {
  ENABLE_ABTEST_RATING_MODAL: 'enable-abtest-rating-modal',
  ENABLE_AB_TEST_ASSISTANCE_TABBAR: 'enable-ab-test-assistance-tabbar',
  ENABLE_ACCESS_CONTROL: 'enable-access-control',
  ENABLE_API_VERIF_OTP: 'enable-api-verif-otp',
  ENABLE_HTTP_APP_AUTH: 'enable-http-app-auth',
  ENABLE_BLOCKED_CALLS: 'enable-blocked-calls',
  ENABLE_BOX_BANNER: 'enable-box-banner',
  ENABLE_CANCELLED_CUSTOMER_HOME_BANNER: 'enable-cancelled-customer-home-banner',
  ENABLE_CANCELLED_CUSTOMER_LINE_BANNER: 'enable-cancelled-customer-line-banner',
  ENABLE_PIVORAL: 'enable-pivoral',
  ENABLE_CONSULT_THE_MANUAL_OUTSIDE: 'enable-consult-the-manual-outside',
  ENABLE_CONSU_VO_IP: 'enable-consu-vo-ip',
  ENABLE_CONTRACT_DOCUMENTS: 'enable-contract-documents',
  ENABLE_CONVERGENT_IS_BANNER: 'enable-convergent-is-banner',
  ENABLE_DISPLAY_IM: 'enable-display-im',
  ENABLE_DISTANT_BOX_HANDLER: 'enable-distant-boxhandler',
  ENABLE_DISTANT_HOME_BANNER: 'enable-distant-home-banner',
  ENABLE_DON_GIGA: 'enable-don-giga',
  ENABLE_OMBREL: 'enable-ombrel',
  ENABLE_EQUIPMENT_RESTITUTION: 'enable-equipment-restitution',
  ENABLE_ESIM: 'enable-esim',
  ENABLE_ESIM_V2: 'enable-esim-v2',
  ENABLE_FAVORITE_SHOP_APPOINTMENT: 'enable-favorite-shop-appointment',
  ENABLE_HOME_BANNER_BELOW_CONSUMPTION: 'enable-home-banner-below-consumption',
  ENABLE_IM_CONTACT_US: 'enable-im-contact-us',
  ENABLE_IM_INVOICE_DETAILS: 'enable-im-invoice-details',
  ENABLE_IM_MY_LINES: 'enable-im-my-lines',
  ENABLE_IM_SAS_ASSISTANCE: 'enable-im-sas-assistance',
  ENABLE_FARNEL: 'enable-farnel',
  ENABLE_MEANS_OF_PAYMENT_CB_WALLET: 'enable-means-of-payment-cb-wallet',
  ENABLE_MEILI_POPULAR: 'enable-meili-popular',
  ENABLE_MEILI_RECENT: 'enable-meili-recent',
  ENABLE_MEILI_SEARCH: 'enable-meili-search',
  ENABLE_TESMIR: 'enable-tesmir',
  ENABLE_MOBILE_MIGRATION: 'enable-mobile-migration',
  ENABLE_MOBILE_NETWORK: 'enable-mobile-network',
  ENABLE_NETWORK_SIGNAL_STRENGTH: 'enable-network-signal-strength',
  ENABLE_OFFER_BANNER_ABOVE_TITLE: 'enable-offer-banner-above-title',
  ENABLE_ORDER_TRACKING: 'order-tracking',
  ENABLE_PHONE_CONTACT_US: 'enable-phone-contact-us',
  ENABLE_PTO: 'enable-pto',
  ENABLE_REMOVE_FIX_CONSUMPTION: 'enable-remove-fix-consumption',
  ENABLE_REMOVE_MOBILE_CONSUMPTION: 'enable-remove-mobile-consumption',
  ENABLE_RESELL_MOBILE: 'enable-resell-mobile',
  ENABLE_ROBUSTNESS_BOOSTDATA: 'enabled-robustness-boostData',
  ENABLE_QUILLON: 'enable-quillon',
  ENABLE_QUILLON_CCC: 'enable-quillon-ccc',
  ENABLE_SHOP_IS_BANNER: 'enable-shop-is-banner',
  ENABLE_STORE_CONTACT_US: 'enable-store-contact-us',
  ENABLE_TEST_FLAG_PROD: 'enable-test-flag-prod',
  ENABLE_SOLVANTA_PRODUCT_TOUR: 'enable-solvanta-product-tour',
  ENABLE_URL_FALLBACK: 'enable-url-fallback',
  ENABLE_URL_FALLBACK_ANDROID: 'enable-url-fallback-android',
  ENABLE_URL_FALLBACK_IOS: 'enable-url-fallback-ios',
  ENABLE_URL_WEBVIEW_WITH_DISABLE_CACHE: 'enable-url-webview-with-disable-cache',
  ENABLE_WEBVIEW_MODIFY_CONTACT: 'enable-webview-modify-contact',
  ENABLE_WEBVIEW_MODIFY_LINE_USER: 'enable-webview-modify-line-user',
  ENABLE_WEBVIEW_USER_RIGHT: 'enable-webview-user-right',
  ENABLE_WIFI_GUEST: 'enable-wifi-guest',
} as const;

/** Every toggle that the application asks for: the flags' ones, and those without a flag. */
export type ToggleName =
  | (typeof flag)[keyof typeof flag]
  | 'enable-cancelled-customer'
  | 'enable-cost-migration'
  | 'enable-oauth'
  | 'enable-perplexity-webview-home-banner'
  | 'enable-solvanta'
  | 'enable-solvanta-migration'
  | 'enable-subscribe-druvian'
  | 'enable-webview-handle-sim';
