import { buildSettings } from './buildSettings';
import { withLocalHosts } from './localHosts';
import { environments } from './tables/environments';
import type { BaseUri, EnvKey, Environment, EnvsConfig, UriSet } from './tables/environments';

export const defaultEnvsConfig = withLocalHosts(environments);

/** The developer tools put a whole table here; it then stands in for the built-in one. */
export const stubbedEnvsConfig: { value: EnvsConfig | null } = { value: null };

export let currentEnvType = 'PROD';
export let currentURIsType = 'PROD';

/** Both the back ends and the pages are a developer's own. */
export const isLocal = (): boolean => currentEnvType === 'LOCAL' && currentURIsType === 'LOCAL';

export const envsConfig = (): EnvsConfig => stubbedEnvsConfig.value ?? defaultEnvsConfig;

export const currentEnv = (): Environment | undefined =>
  envsConfig().envs.find(({ name }) => name === currentEnvType);

export const currentEnvConfig = (): Environment['config'] | undefined => currentEnv()?.config;

export const currentURIs = (): UriSet | undefined =>
  envsConfig().uris.find(({ name }) => name === currentURIsType);

export const currentURIsConfig = (): UriSet['config'] => currentURIs()?.config ?? [];

export const availableEnvTypes = (): string[] => envsConfig().envs.map(({ name }) => name);

export const availableURIsTypes = (): string[] => {
  const allowed = currentEnv()?.uris ?? [];
  return envsConfig()
    .uris.map(({ name }) => name)
    .filter((name) => allowed.includes(name));
};

const settings: Record<string, string | undefined> = buildSettings;

/** A value of the current environment, its `{{SETTING}}` placeholders filled from the build settings. */
export const getEnvConfig = (key: EnvKey): string => {
  const value = currentEnvConfig()?.find((pair) => pair.key === key)?.value ?? '';
  return value.replace(/\{\{([^}]+)\}\}/g, (_, name: string) => settings[name] ?? '');
};

/** A base address of the current URI set. */
export const getURI = (key: BaseUri): string =>
  currentURIsConfig().find((pair) => pair.key === key)?.value ?? '';

export const setCurrentURIs = (name: string): void => {
  currentURIsType = name;
};

export const setCurrentEnv = (name: string): void => {
  currentEnvType = name;
  const allowed = availableURIsTypes();
  const [first] = allowed;
  if (first && !allowed.includes(currentURIsType)) setCurrentURIs(first);
};

/** The bench that some gateway operations are sent to; none in production. */
export const getXBenchValue = ({ envType }: { envType: string }): string =>
  /^AP[1-4]$/.test(envType) ? `${envType.toLowerCase()}101` : '';
