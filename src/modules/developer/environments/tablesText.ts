import type { EnvKey, Environment, EnvsConfig } from '@/core/config/tables/environments';
import { isRecord } from '@/core/persistence/readRecord';

import { isMask, mask } from '../texts';

export interface Pair {
  key: string;
  value: string;
}

const credentialKeys: string[] = ['basic_ihm_identity_federation'] satisfies EnvKey[];

/** A value as it may be shown or copied. */
export const shownValue = ({ key, value }: Pair): string =>
  credentialKeys.includes(key) ? mask(value) : value;

const withValues = (tables: EnvsConfig, valueOf: (pair: Pair, env: Environment) => string): EnvsConfig => ({
  ...tables,
  envs: tables.envs.map((env) => ({
    ...env,
    config: env.config.map((pair) => ({ ...pair, value: valueOf(pair, env) })),
  })),
});

/** The tables as a text to edit, their credentials masked. */
export const writeTables = (tables: EnvsConfig): string =>
  JSON.stringify(withValues(tables, shownValue), null, 2);

const isText = (value: unknown) => typeof value === 'string';
const isListOf = (value: unknown, isItem: (item: unknown) => boolean) =>
  Array.isArray(value) && value.every(isItem);
const isPair = (pair: unknown) => isRecord(pair) && isText(pair.key) && isText(pair.value);
const isUriSet = (set: unknown) => isRecord(set) && isText(set.name) && isListOf(set.config, isPair);
const isEnvironment = (env: unknown) => isRecord(env) && isUriSet(env) && isListOf(env.uris, isText);

function checkForm(tables: unknown): asserts tables is EnvsConfig {
  const { envs, uris } = isRecord(tables) ? tables : {};
  if (!isListOf(envs, isEnvironment)) throw new Error('"envs" must list { name, config, uris }');
  if (!isListOf(uris, isUriSet)) throw new Error('"uris" must list { name, config }');
}

/** The credential behind a mask: that of the same environment or, for a new one, of the one it was copied from. */
function unmask({ key, value }: Pair, name: string, { envs }: EnvsConfig): string {
  const valueIn = (env: Environment) => env.config.find((pair) => pair.key === key)?.value ?? '';
  const source = envs.find((env) => env.name === name) ?? envs.find((env) => mask(valueIn(env)) === value);
  return source ? valueIn(source) : '';
}

/** The tables of an edited text. A credential that is still masked stays as it is. Throws for any other text. */
export function readTables(text: string, inForce: EnvsConfig): EnvsConfig {
  const tables: unknown = JSON.parse(text);
  checkForm(tables);
  return withValues(tables, (pair, { name }) =>
    credentialKeys.includes(pair.key) && isMask(pair.value) ? unmask(pair, name, inForce) : pair.value,
  );
}
