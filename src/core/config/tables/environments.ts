import { buildSettings, hostOf } from '../buildSettings';

export type EnvKey =
  | 'api_base'
  | 'api_corlane'
  | 'api_graphql_base'
  | 'api_graphql_context'
  | 'basic_ihm_identity_federation'
  | 'api_aws_region'
  | 'api_aws_identity_pool_id'
  | 'api_aws_role_arn'
  | 'api_aws_role_arn_auth'
  | 'api_aws_version'
  | 'api_aws_lambda_env'
  | 'api_aws_lambda_api_version'
  | 'api_aws_lambda_auth'
  | 'api_aws_lambda_push'
  | 'aws_appli_env';

export type BaseUri =
  | 'UKTO'
  | 'SORVIK'
  | 'ASSISTANCE'
  | 'UNAUTHENTICATED_ASSISTANCE'
  | 'MAGENTO'
  | 'API-AX'
  | 'QUARVELLE'
  | 'CORLANE'
  | 'AUTH_COOKIE'
  | 'VESK'
  | 'API'
  | 'OAUTH2'
  | 'QUARVELLE_ARTICLES'
  | 'YONDRA';

interface Pair<Key> {
  key: Key;
  value: string;
}

export interface Environment {
  name: string;
  config: Pair<EnvKey>[];
  /** The names of the URI sets that this environment allows. */
  uris: string[];
}

export interface UriSet {
  name: string;
  config: Pair<BaseUri>[];
}

export interface EnvsConfig {
  envs: Environment[];
  uris: UriSet[];
}

const production: EnvsConfig = {
  envs: [
    {
      name: 'PROD',
      config: [
        { key: 'api_base', value: buildSettings.API_URL },
        { key: 'api_corlane', value: buildSettings.SIGN_ON_URL },
        { key: 'api_graphql_base', value: `${buildSettings.API_URL}/graphql` },
        { key: 'api_graphql_context', value: '{{GRAPHQL_CONTEXT_VERSION}}' },
        { key: 'basic_ihm_identity_federation', value: buildSettings.IDENTITY_FEDERATION_AUTHORIZATION },
        { key: 'api_aws_region', value: 'eu-west-1' },
        { key: 'api_aws_identity_pool_id', value: buildSettings.AWS_IDENTITY_POOL_ID },
        { key: 'api_aws_role_arn', value: buildSettings.AWS_ROLE_ARN },
        { key: 'api_aws_role_arn_auth', value: buildSettings.AWS_ROLE_ARN_AUTH },
        { key: 'api_aws_version', value: '2015-03-31' },
        { key: 'api_aws_lambda_env', value: 'PROD' },
        { key: 'api_aws_lambda_api_version', value: '20.6' },
        { key: 'api_aws_lambda_auth', value: buildSettings.AWS_LAMBDA_AUTH },
        { key: 'api_aws_lambda_push', value: buildSettings.AWS_LAMBDA_PUSH },
        { key: 'aws_appli_env', value: 'PROD' },
      ],
      uris: ['PROD'],
    },
  ],
  uris: [
    {
      name: 'PROD',
      config: [
        { key: 'UKTO', value: `${buildSettings.WEB_URL}/mon-compte` },
        { key: 'SORVIK', value: `${buildSettings.WEB_URL}/parcours` },
        {
          key: 'ASSISTANCE',
          value: `${buildSettings.HELP_URL}/services/auth/sso/Corlane_Valmorin_Tel?startURL=`,
        },
        { key: 'UNAUTHENTICATED_ASSISTANCE', value: buildSettings.HELP_URL },
        { key: 'MAGENTO', value: buildSettings.WEB_URL },
        { key: 'API-AX', value: buildSettings.API_URL },
        { key: 'QUARVELLE', value: buildSettings.SERVICES_URL },
        { key: 'CORLANE', value: buildSettings.ACCOUNT_URL },
        // The domain of the sign-on cookies: the host alone.
        { key: 'AUTH_COOKIE', value: hostOf(buildSettings.SIGN_ON_URL) },
        { key: 'VESK', value: buildSettings.BOX_URL },
        { key: 'API', value: buildSettings.API_URL },
        { key: 'OAUTH2', value: buildSettings.SIGN_ON_URL },
        { key: 'QUARVELLE_ARTICLES', value: buildSettings.CONTENT_URL },
        { key: 'YONDRA', value: buildSettings.CHAT_URL },
      ],
    },
  ],
};

/** Stub back ends know no sign-on, and the help pages ask for one. */
const signOnUris: BaseUri[] = [
  'ASSISTANCE',
  'UNAUTHENTICATED_ASSISTANCE',
  'AUTH_COOKIE',
  'CORLANE',
  'OAUTH2',
];

/** Adds production once more, with the operator's hosts left open for a developer's own machine. */
const withLocal = ({ envs, uris }: EnvsConfig): EnvsConfig => ({
  envs: [...envs, ...envs.map(({ config }) => ({ name: 'LOCAL', config, uris: ['LOCAL'] }))],
  uris: [
    ...uris,
    ...uris.map(({ config }) => ({
      name: 'LOCAL',
      config: config.map(({ key, value }) => ({
        key,
        value: signOnUris.includes(key) ? value : value.replace(/^https?:\/\/[^/]+/, '{{ BASE_URL }}'),
      })),
    })),
  ],
});

export const environments: EnvsConfig = buildSettings.DEVELOPER_MODE ? withLocal(production) : production;
