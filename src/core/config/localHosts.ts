import { reachable } from '@/platform/addresses';
import { device } from '@/platform/device';

import { buildSettings } from './buildSettings';
import type { EnvKey, EnvsConfig } from './tables/environments';

const { LOCAL_API_URL, LOCAL_GRAPHQL_URL, LOCAL_WEB_URL } = buildSettings;

/** The development machine as a device sees it; Android's emulator knows it by an address of its own. */
const machine = device.os() === 'ios' ? 'http://localhost' : 'http://10.0.2.2';

/** The local operator plays that machine too, wherever it answers for the operator's other hosts. */
const operator = 'https://local.valmorin.example';
const isOperatorNear = reachable(operator) !== operator;

export const localConfig = {
  api_base: LOCAL_API_URL || (isOperatorNear ? operator : `${machine}:5001`),
  api_graphql_base: LOCAL_GRAPHQL_URL || (isOperatorNear ? `${operator}/graphql` : `${machine}:9906`),
  web: LOCAL_WEB_URL || (isOperatorNear ? operator : `${machine}:9901`),
};

const localValues: Partial<Record<EnvKey, string>> = {
  api_base: localConfig.api_base,
  api_graphql_base: localConfig.api_graphql_base,
};

/** Leads an environment and a URI set called "LOCAL", where a table has them, to the development machine. */
export const withLocalHosts = ({ envs, uris }: EnvsConfig): EnvsConfig => ({
  envs: envs.map((env) => {
    if (env.name !== 'LOCAL') return env;
    return {
      ...env,
      config: env.config.map(({ key, value }) => ({ key, value: localValues[key] ?? value })),
    };
  }),
  uris: uris.map((set) => {
    if (set.name !== 'LOCAL') return set;
    const local = (value: string) => value.replace('{{ BASE_URL }}', localConfig.web);
    return { ...set, config: set.config.map(({ key, value }) => ({ key, value: local(value) })) };
  }),
});
