import { device } from '@/platform/device';

import type { EnvKey, EnvsConfig } from './tables/environments';

/** The development machine; Android's emulator knows it by an address of its own. */
const host = device.os() === 'ios' ? 'localhost' : '10.0.2.2';

export const localConfig = {
  api_base: `http://${host}:5001`,
  api_graphql_base: `http://${host}:9906`,
  web: `http://${host}:9901`,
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
