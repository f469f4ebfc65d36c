import type { CookieSet } from '../CookieSet';

/** What the operator's sign-on before this one says of a customer. */
export interface SignOnPayload {
  ACCESS_TOKEN: string;
  /** Lets the customer in again without a password. */
  RME_ID: string;
  COOKIES: CookieSet;
  CAS_USER_INFO?: { id_personne?: string; login?: string; id_identite?: string };
  TGT_ID?: string;
  COGNITO_TOKEN?: string;
  isError?: boolean;
}

export interface SignOnResult {
  payload?: Partial<SignOnPayload>;
  /** Why there is no payload. */
  errorSubCode?: string;
}

const neededFields = ['ACCESS_TOKEN', 'RME_ID', 'COOKIES'] satisfies (keyof SignOnPayload)[];

/** The fields count, whatever they hold. */
export const isPayloadValid = (payload: SignOnResult['payload']): payload is SignOnPayload =>
  neededFields.every((name) => payload && Object.hasOwn(payload, name));

const secretFields = [...neededFields, 'TGT_ID', 'COGNITO_TOKEN'];

/** A result as text that may be traced. */
export const withoutSecrets = (result: SignOnResult): string =>
  JSON.stringify(result, (name, value: unknown) => (secretFields.includes(name) ? undefined : value));
