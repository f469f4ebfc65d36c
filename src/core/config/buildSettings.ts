const setting = (value: unknown, otherwise: string): string =>
  typeof value === 'string' && value ? value : otherwise;

/**
 * What differs from one build to the next: addresses, credentials, identifiers. Without settings, a build
 * speaks to the local operator. Each variable is written out in full, since the bundler replaces the whole
 * expression by its value and can't follow a computed name.
 */
export const buildSettings = {
  GRAPHQL_CONTEXT_VERSION: setting(process.env.EXPO_PUBLIC_GRAPHQL_CONTEXT_VERSION, 'TARN_CARE@0.0.46'),

  /** Headers of the feature packages' requests. Empty ones leave each package its own. */
  X_GRAPHQL_SCOPE: setting(process.env.EXPO_PUBLIC_X_GRAPHQL_SCOPE, ''),
  X_SOURCE: setting(process.env.EXPO_PUBLIC_X_SOURCE, ''),
  X_PROCESS: setting(process.env.EXPO_PUBLIC_X_PROCESS, ''),
  TRACKER_ID: setting(process.env.EXPO_PUBLIC_TRACKER_ID, ''),

  /** The bench of the offer change, when its host names none. */
  NX_X_BENCH: setting(process.env.EXPO_PUBLIC_NX_X_BENCH, ''),
  WEB_URL: setting(process.env.EXPO_PUBLIC_WEB_URL, 'https://www.valmorin.example'),
  API_URL: setting(process.env.EXPO_PUBLIC_API_URL, 'https://api.valmorin.example'),
  SIGN_ON_URL: setting(process.env.EXPO_PUBLIC_SIGN_ON_URL, 'https://sso.valmorin.example'),
  ACCOUNT_URL: setting(process.env.EXPO_PUBLIC_ACCOUNT_URL, 'https://account.valmorin.example'),
  HELP_URL: setting(process.env.EXPO_PUBLIC_HELP_URL, 'https://help.valmorin.example'),
  SERVICES_URL: setting(process.env.EXPO_PUBLIC_SERVICES_URL, 'https://services.valmorin.example'),
  /** The box itself, as its own network knows it. */
  HOME_BOX_URL: setting(process.env.EXPO_PUBLIC_HOME_BOX_URL, 'https://mabox.kubo.example'),
  BOX_URL: setting(process.env.EXPO_PUBLIC_BOX_URL, 'https://box.valmorin.example'),
  CONTENT_URL: setting(process.env.EXPO_PUBLIC_CONTENT_URL, 'https://content.valmorin.example'),
  CHAT_URL: setting(process.env.EXPO_PUBLIC_CHAT_URL, 'https://chat.valmorin.example'),
  /** The site that holds the privacy policy and the legal notices of the chat. */
  CORPORATE_URL: setting(process.env.EXPO_PUBLIC_CORPORATE_URL, 'https://www.valmorin.example'),
  /** The player of the video-sharing service; a video's id follows. */
  VIDEO_EMBED_URL: setting(process.env.EXPO_PUBLIC_VIDEO_EMBED_URL, 'https://video.valmorin.example/embed/'),
  LOG_URL: setting(process.env.EXPO_PUBLIC_LOG_URL, 'https://log.valmorin.example'),
  CONFIG_URL: setting(process.env.EXPO_PUBLIC_CONFIG_URL, 'https://config.valmorin.example'),
  /** Answers `/search?q=<address>` in GeoJSON. */
  GEOCODER_URL: setting(process.env.EXPO_PUBLIC_GEOCODER_URL, 'https://geo.valmorin.example'),
  /** Answers `/download?bytes=<count>` with so many bytes, and takes any body at `/upload`. */
  SPEED_TEST_URL: setting(process.env.EXPO_PUBLIC_SPEED_TEST_URL, 'https://speed.valmorin.example'),

  /** Hands out the eSIM profiles whose record names no server. */
  ESIM_SMDP_ADDRESS: setting(process.env.EXPO_PUBLIC_ESIM_SMDP_ADDRESS, 'esim.valmorin.example'),

  /** The vendor who runs the technicians' visits: its production service, and the one for developers. */
  VISITS_URL: setting(process.env.EXPO_PUBLIC_VISITS_URL, 'https://visits.valmorin.example'),
  VISITS_SECRET: setting(process.env.EXPO_PUBLIC_VISITS_SECRET, 'local'.repeat(8)),
  VISITS_DEV_URL: setting(process.env.EXPO_PUBLIC_VISITS_DEV_URL, 'https://visits-dev.valmorin.example'),
  VISITS_DEV_SECRET: setting(process.env.EXPO_PUBLIC_VISITS_DEV_SECRET, '0'.repeat(40)),

  /**
   * Hosts whose addresses a phone opens with the application: the operator's, and that of the vendor who counts
   * which advertisement led there. No page stands on them, or it could never be opened in a browser.
   */
  LINK_HOST: setting(process.env.EXPO_PUBLIC_LINK_HOST, 'app.valmorin.example'),
  ADJUST_LINK_HOST: setting(process.env.EXPO_PUBLIC_ADJUST_LINK_HOST, 'go.valmorin.example'),

  /** Anything here makes a build for developers, with their tools and a way to stub back ends. */
  DEVELOPER_MODE: setting(process.env.EXPO_PUBLIC_DEVELOPER_MODE, ''),
  LOCAL_API_URL: setting(process.env.EXPO_PUBLIC_LOCAL_API_URL, ''),
  LOCAL_GRAPHQL_URL: setting(process.env.EXPO_PUBLIC_LOCAL_GRAPHQL_URL, ''),
  LOCAL_WEB_URL: setting(process.env.EXPO_PUBLIC_LOCAL_WEB_URL, ''),

  /** The domain that the operator's web sites share, and the cookies by which they know a customer. */
  COOKIE_DOMAIN: setting(process.env.EXPO_PUBLIC_COOKIE_DOMAIN, 'valmorin.example'),
  /** The domain of the mail addresses that come with a box. */
  BOX_MAIL_DOMAIN: setting(process.env.EXPO_PUBLIC_BOX_MAIL_DOMAIN, 'kubo.example'),

  SIGN_ON_CLIENT_ID: setting(process.env.EXPO_PUBLIC_SIGN_ON_CLIENT_ID, 'ardex'),
  /** What stub back ends are shown instead of credentials. */
  STUB_ACCESS_TOKEN: setting(process.env.EXPO_PUBLIC_STUB_ACCESS_TOKEN, 'stub-access-token'),
  STUB_REMEMBER_ME_ID: setting(process.env.EXPO_PUBLIC_STUB_REMEMBER_ME_ID, 'stub-remember-me'),
  STUB_REFRESH_TOKEN: setting(process.env.EXPO_PUBLIC_STUB_REFRESH_TOKEN, 'stub-refresh-token'),
  STUB_PASSWORD: setting(process.env.EXPO_PUBLIC_STUB_PASSWORD, 'stub-password'),
  /** Encrypted with the key of `@/platform/deviceKey`, like the box's client and the functions' prefix. */
  TICKET_ACCESS_KEY_ID: setting(
    process.env.EXPO_PUBLIC_TICKET_ACCESS_KEY_ID,
    'U2FsdGVkX18vBR4dOY6EahplvGLSvL6T9llqV1o1oSQ=',
  ),
  TICKET_ENCRYPTION_KEY: setting(process.env.EXPO_PUBLIC_TICKET_ENCRYPTION_KEY, ''),
  IDENTITY_FEDERATION_AUTHORIZATION: setting(
    process.env.EXPO_PUBLIC_IDENTITY_FEDERATION_AUTHORIZATION,
    'Basic YXJkZXg6bG9jYWwtZmVkZXJhdGlvbg==',
  ),
  /** The client's credentials for the check of a one-time code, in Base64. */
  OTP_VERIF_CREDENTIALS: setting(process.env.EXPO_PUBLIC_OTP_VERIF_CREDENTIALS, 'YXJkZXg6bG9jYWwtb3Rw'),
  BOX_CLIENT_ID: setting(
    process.env.EXPO_PUBLIC_BOX_CLIENT_ID,
    'U2FsdGVkX187hN6o51BCyU8MkISufDVOhXoCm9Xyagc=',
  ),
  BOX_CLIENT_SECRET: setting(
    process.env.EXPO_PUBLIC_BOX_CLIENT_SECRET,
    'U2FsdGVkX1+Bw5Frco2Rzvnsg91/WaE1fVcMah/Ux8VB3YmjJF/9dhRl99TsUynH',
  ),

  AWS_IDENTITY_POOL_ID: setting(process.env.EXPO_PUBLIC_AWS_IDENTITY_POOL_ID, ''),
  AWS_ROLE_ARN: setting(process.env.EXPO_PUBLIC_AWS_ROLE_ARN, ''),
  AWS_ROLE_ARN_AUTH: setting(process.env.EXPO_PUBLIC_AWS_ROLE_ARN_AUTH, ''),
  AWS_LAMBDA_PREFIX: setting(
    process.env.EXPO_PUBLIC_AWS_LAMBDA_PREFIX,
    'U2FsdGVkX19eutZZN71fCtqo/o4//Ytr6EGdKOWfdrE=',
  ),
  AWS_LAMBDA_AUTH: setting(process.env.EXPO_PUBLIC_AWS_LAMBDA_AUTH, ''),
  AWS_LAMBDA_PUSH: setting(process.env.EXPO_PUBLIC_AWS_LAMBDA_PUSH, ''),

  SEGMENTS_DATAMART_ID: setting(process.env.EXPO_PUBLIC_SEGMENTS_DATAMART_ID, '1000'),
  SEGMENTS_COMPARTMENT_ID: setting(process.env.EXPO_PUBLIC_SEGMENTS_COMPARTMENT_ID, '1001'),
  SEGMENTS_KEY_ID: setting(process.env.EXPO_PUBLIC_SEGMENTS_KEY_ID, 'ardex'),
  MEDIARITHMICS_SECRET_KEY: setting(process.env.EXPO_PUBLIC_MEDIARITHMICS_SECRET_KEY, 'local-segments'),
  APPLE_APP_ID: setting(process.env.EXPO_PUBLIC_APPLE_APP_ID, '1000000000'),

  CONSENT_SITE_ID: setting(process.env.EXPO_PUBLIC_CONSENT_SITE_ID, '1000'),
  CONSENT_PRIVACY_ID: setting(process.env.EXPO_PUBLIC_CONSENT_PRIVACY_ID, '1'),
  CRASH_REPORTS_DSN: setting(process.env.EXPO_PUBLIC_CRASH_REPORTS_DSN, ''),

  ADJUST_APP_TOKEN: setting(process.env.EXPO_PUBLIC_ADJUST_APP_TOKEN, 'r4dqwn6e2hsx'),
  ADJUST_BOX_HANDLER: setting(process.env.EXPO_PUBLIC_ADJUST_BOX_HANDLER, 'q2m7tw'),
  ADJUST_CONSUMPTION: setting(process.env.EXPO_PUBLIC_ADJUST_CONSUMPTION, 'h5xn3c'),
  ADJUST_HOME: setting(process.env.EXPO_PUBLIC_ADJUST_HOME, 'w9bd2r'),
  ADJUST_INVOICES: setting(process.env.EXPO_PUBLIC_ADJUST_INVOICES, 'm4ke7u'),
  ADJUST_LOGIN_FIRST_TIME: setting(process.env.EXPO_PUBLIC_ADJUST_LOGIN_FIRST_TIME, 't6ryv1'),
  ADJUST_MY_ACCOUNT: setting(process.env.EXPO_PUBLIC_ADJUST_MY_ACCOUNT, 'c3uq9f'),
  ADJUST_SHOPPING: setting(process.env.EXPO_PUBLIC_ADJUST_SHOPPING, 'n8wh2d'),
  ADJUST_SIGN_IN: setting(process.env.EXPO_PUBLIC_ADJUST_SIGN_IN, 'p1vz6k'),

  ONE_HOSTNAME: setting(process.env.EXPO_PUBLIC_ONE_HOSTNAME, 'https://engagement.valmorin.example'),
  ONE_SITE_KEY: setting(process.env.EXPO_PUBLIC_ONE_SITE_KEY, 'ONE-ZQ2VKD7PHN-8042'),
  ONE_API_KEY: setting(process.env.EXPO_PUBLIC_ONE_API_KEY, ''),
  ONE_SHARED_SECRET: setting(process.env.EXPO_PUBLIC_ONE_SHARED_SECRET, ''),
  ONE_USER_ID: setting(process.env.EXPO_PUBLIC_ONE_USER_ID, ''),
};

export const hostOf = (url: string): string => url.replace(/^https?:\/\//, '').replace(/\/.*/, '');
