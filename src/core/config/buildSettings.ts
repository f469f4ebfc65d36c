const setting = (value: unknown, otherwise: string): string =>
  typeof value === 'string' && value ? value : otherwise;

/**
 * What differs from one build to the next: addresses, credentials, identifiers. Without settings, a build
 * speaks to the local operator. Each variable is written out in full, since the bundler replaces the whole
 * expression by its value and can't follow a computed name.
 */
export const buildSettings = {
  GRAPHQL_CONTEXT_VERSION: setting(process.env.EXPO_PUBLIC_GRAPHQL_CONTEXT_VERSION, 'TARN_CARE@0.0.46'),

  WEB_URL: setting(process.env.EXPO_PUBLIC_WEB_URL, 'https://www.valmorin.example'),
  API_URL: setting(process.env.EXPO_PUBLIC_API_URL, 'https://api.valmorin.example'),
  SIGN_ON_URL: setting(process.env.EXPO_PUBLIC_SIGN_ON_URL, 'https://sso.valmorin.example'),
  ACCOUNT_URL: setting(process.env.EXPO_PUBLIC_ACCOUNT_URL, 'https://account.valmorin.example'),
  HELP_URL: setting(process.env.EXPO_PUBLIC_HELP_URL, 'https://help.valmorin.example'),
  SERVICES_URL: setting(process.env.EXPO_PUBLIC_SERVICES_URL, 'https://services.valmorin.example'),
  BOX_URL: setting(process.env.EXPO_PUBLIC_BOX_URL, 'https://box.valmorin.example'),
  CONTENT_URL: setting(process.env.EXPO_PUBLIC_CONTENT_URL, 'https://content.valmorin.example'),
  CHAT_URL: setting(process.env.EXPO_PUBLIC_CHAT_URL, 'https://chat.valmorin.example'),
  LOG_URL: setting(process.env.EXPO_PUBLIC_LOG_URL, 'https://log.valmorin.example'),
  CONFIG_URL: setting(process.env.EXPO_PUBLIC_CONFIG_URL, 'https://config.valmorin.example'),

  /** The domain of the mail addresses that come with a box. */
  BOX_MAIL_DOMAIN: setting(process.env.EXPO_PUBLIC_BOX_MAIL_DOMAIN, 'kubo.example'),

  SIGN_ON_CLIENT_ID: setting(process.env.EXPO_PUBLIC_SIGN_ON_CLIENT_ID, 'ardex'),
  TICKET_ACCESS_KEY_ID: setting(process.env.EXPO_PUBLIC_TICKET_ACCESS_KEY_ID, ''),
  TICKET_ENCRYPTION_KEY: setting(process.env.EXPO_PUBLIC_TICKET_ENCRYPTION_KEY, ''),
  IDENTITY_FEDERATION_AUTHORIZATION: setting(process.env.EXPO_PUBLIC_IDENTITY_FEDERATION_AUTHORIZATION, ''),
  BOX_CLIENT_ID: setting(process.env.EXPO_PUBLIC_BOX_CLIENT_ID, ''),
  BOX_CLIENT_SECRET: setting(process.env.EXPO_PUBLIC_BOX_CLIENT_SECRET, ''),

  AWS_IDENTITY_POOL_ID: setting(process.env.EXPO_PUBLIC_AWS_IDENTITY_POOL_ID, ''),
  AWS_ROLE_ARN: setting(process.env.EXPO_PUBLIC_AWS_ROLE_ARN, ''),
  AWS_ROLE_ARN_AUTH: setting(process.env.EXPO_PUBLIC_AWS_ROLE_ARN_AUTH, ''),
  AWS_LAMBDA_PREFIX: setting(process.env.EXPO_PUBLIC_AWS_LAMBDA_PREFIX, ''),
  AWS_LAMBDA_AUTH: setting(process.env.EXPO_PUBLIC_AWS_LAMBDA_AUTH, ''),
  AWS_LAMBDA_PUSH: setting(process.env.EXPO_PUBLIC_AWS_LAMBDA_PUSH, ''),

  SEGMENTS_DATAMART_ID: setting(process.env.EXPO_PUBLIC_SEGMENTS_DATAMART_ID, '1000'),
  SEGMENTS_COMPARTMENT_ID: setting(process.env.EXPO_PUBLIC_SEGMENTS_COMPARTMENT_ID, '1001'),
  SEGMENTS_KEY_ID: setting(process.env.EXPO_PUBLIC_SEGMENTS_KEY_ID, 'ardex'),
  APPLE_APP_ID: setting(process.env.EXPO_PUBLIC_APPLE_APP_ID, '1000000000'),
};

export const hostOf = (url: string): string => url.replace(/^https?:\/\//, '').replace(/\/.*/, '');
