import type { Operator } from '../operator';
import type { Customer } from './Customer';
import { customersOf } from './customers';

export type Means = 'SMS' | 'EMAIL';

const digitsOf = (number: string) => number.replace(/\s/g, '').replace(/^\+?33/, '0');

/** Where a code can go. */
export function coordinatesOf({ person: { coordonneesContact } }: Customer): Partial<Record<Means, string>> {
  const numbers = (coordonneesContact?.telephones ?? []).map(({ numero }) => digitsOf(numero ?? ''));
  return {
    SMS: numbers.find((number) => /^0[67]/.test(number)),
    EMAIL: coordonneesContact?.emails?.find(({ emailPrincipal }) => emailPrincipal)?.email ?? undefined,
  };
}

/** A login, the contact number, and the lines of whoever holds some. */
function identifiersOf(customer: Customer): string[] {
  const contracts = customer.person.contratsSignes?.items ?? [];
  const held = contracts.map((contract) => digitsOf(contract?.numeroTel ?? ''));
  return [customer.login, coordinatesOf(customer).SMS ?? '', ...held].filter(Boolean);
}

/** Whom an identifier may mean, to sign in by and to replace a password. */
export const knownAs = (operator: Operator, identifier = '') =>
  customersOf(operator).filter((one) => identifiersOf(one).includes(digitsOf(identifier.toLowerCase())));
