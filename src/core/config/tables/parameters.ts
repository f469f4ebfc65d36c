import { buildSettings, hostOf } from '../buildSettings';

const { SIGN_ON_CLIENT_ID, WEB_URL } = buildSettings;

/** Where the sign-on sends people back to. What they asked for there follows it. */
const signOnReturn = 'zuvep://auth';

/** Tunable values. Readers replace an absent, empty or zero value by a fallback of their own. */
export const parameters = {
  kaleon_max_events_sent: 15,
  kaleon_default_send_queue: 10_000,
  scrollview_bounce: false,

  // Links
  main_scheme: 'zuvep://',
  uriconfig_scheme: 'uriconfig://',
  qtvAppAndroidSchemeURL: 'qtv://',
  qtvAppIosSchemeURL: 'qtv://',

  // Sign-in and sign-out. The sign-on's page shows one link per hint; each ends in an address of its own.
  locked_login_timer: 300_000,
  inappbrowser_authorize_client_id: SIGN_ON_CLIENT_ID,
  inappbrowser_authorize_code_challenge_method: 'S256',
  inappbrowser_authorize_redirect_uri: signOnReturn,
  inappbrowser_authorize_response_type: 'code',
  inappbrowser_authorize_tmpl: 'ardex',
  inappbrowser_authorize_tmpl_hint: 'first_login,forgotten_login,forgotten_password',
  inappbrowser_authorize_tmpl_hints_first_login_uri: `${signOnReturn}/first_login`,
  inappbrowser_authorize_tmpl_hints_forgotten_login_uri: `${signOnReturn}/forgotten_login`,
  inappbrowser_authorize_tmpl_hints_forgotten_password_uri: `${signOnReturn}/forgotten_password`,
  first_connection_uri: `${signOnReturn}/premiere-connexion`,
  find_id_uri: `${signOnReturn}/identifiant-oublie`,
  forgotten_password_uri: `${signOnReturn}/mot-de-passe-oublie`,
  inappbrowser_logout_redirect_uri: `zuvep://${hostOf(WEB_URL)}/logout`,
  otp_verif_basic_authorization: buildSettings.OTP_VERIF_CREDENTIALS,
  tgtIdAccessKeyId: buildSettings.TICKET_ACCESS_KEY_ID,
  tgtIdEncyptionKey: buildSettings.TICKET_ENCRYPTION_KEY,
  tgtSignatureVersion: 1,

  // Web pages inside the application: which addresses close them, leave them or need care
  closeUrl: [`//${hostOf(WEB_URL)}/retour-application`],
  closeUrlStartWith: [] as string[],
  eloquant_confirmation_page: `${WEB_URL}/avis/merci`,
  redirectToApps: 'https://apps.apple.com/',
  redirectToAItmsppss: 'itms-appss://',
  redirectToMarket: 'market://',
  redirectToGooglePlay: 'https://play.google.com/store/',
  urlsExternalLinkFallBack: [] as string[],
  urlsExternalLinkFallBackAndroid: [] as string[],
  urlsExternalLinkFallBackIOS: [] as string[],
  urlsWebViewWithDisableCache: [] as string[],

  // Notices, by their wording keys
  persistedNotif: ['alerte_impayes_detail'],
  mobileNetworkNotification: ['alerte_incident_global'],
  maximum_dashboard_notifications: 3,
  maximum_kubo_notifications: 3,
  maximum_mobile_network_notifications: 3,
  notifications_delay_to_refetch: 300_000,

  // Where personalised banners stand
  home_banner_interaction_path: '/accueil/bas',
  home_banner_below_consumption_interaction_path: '/accueil/sous-conso',
  home_convergent_banner_interaction_path: '/accueil/convergence',
  cancelled_customer_home_banner_interaction_path: '/ancien-client/accueil',
  cancelled_customer_line_banner_interaction_path: '/ancien-client/lignes',
  handleKubo_banner_interaction_path: '/box',
  offer_banner_above_title_interaction_path: '/forfait/haut',
  shop_banner_path: '/boutique',
  ombrel_equipment_banner: '/equipement/assurance',

  // Alerts about lines, the first one that applies first
  alertHomeLinesOrder: { 1: 'UnpayedError', 2: 'IncidentOccuringError' },
  alertMyLinesOrder: { 1: 'UnpayedError', 2: 'EsimAvailableToDownloadAlert' },
  alertSolvantaCardHomeLineOrder: {
    1: 'UnpayedNotificationCard',
    2: 'IncidentBeingResolved',
    3: 'EsimNotificationOnCard',
    4: 'OutOfPackage',
    5: 'PackageConsumedAlert',
    6: 'PackageExceedingAlert',
  },

  // Asking people to rate the application: days before the first time, months before the next
  connexion_number_before_first_native_rating_modal: 3,
  day_number_before_first_native_rating_modal: 14,
  native_rating_modal_recurrence_frequency: 4,
  like_rating_modal_recurrence_frequency: 1,
  dislike_rating_modal_recurrence_frequency: 1,
  stop_asking_rating_modal_recurrence_frequency: 1,
  close_rating_modal_recurrence_frequency: 1,
  apple_app_id: buildSettings.APPLE_APP_ID,
  google_package_name: 'com.valmorin.ardex',

  // Lines, consumption, invoices and shops
  options_to_exclude: [] as string[],
  recommanded_options_mobile: ['12801', '12802', '12803', '12804'],
  consu_limit_show_reload_button: 0,
  limit_counter_notif_CCF: 5,
  test_shop_keywords: ['test'],
  kubo_mail_domain: buildSettings.BOX_MAIL_DOMAIN,
  customer_service_number: '3099',
  blocked_calls_help_path: '/mobile/appels-indesirables',
  mediarithmics_datamart_id: buildSettings.SEGMENTS_DATAMART_ID,
  mediarithmics_compartment_id: buildSettings.SEGMENTS_COMPARTMENT_ID,
  mediarithmics_key_id: buildSettings.SEGMENTS_KEY_ID,

  // The box. Its client's identity is encrypted.
  corandelBoxModelNames: ['Corandel'],
  'go_to_equipment_box_display-frequency': 4,
  identityFederationResponse: 'zuvep://gestion-kubo',
  oauth_boxhandler_id: buildSettings.BOX_CLIENT_ID,
  oauth_boxhandler_secret: buildSettings.BOX_CLIENT_SECRET,

  // Network test and technician visits
  mobileNetworkValue: undefined as Record<string, number[]> | undefined,
  mobileNetworkLatency: [100, 50],
  limit_calls_technician_geolocation: 10,
  uberization_appointment_connection_ids: [] as number[],
};

export type ConfigParameters = typeof parameters;
