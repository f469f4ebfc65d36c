/*
 * Matches a contract id to the insurance whose covered equipment refers to it, and sorts an
 * insurance into a type by its partner's identifier.
 */
import type { Maybe } from '@/core/types/Answered';
import type { Insurance, Person } from '@/core/types/person';

import { AssuranceIdentifiant, AssuranceType } from '../enums';

const types: Record<string, AssuranceType> = {
  [AssuranceIdentifiant.GRAS_SAVOY]: AssuranceType.NOMADE,
  [AssuranceIdentifiant.SPB]: AssuranceType.SPB,
  [AssuranceIdentifiant.NEW_ASURION]: AssuranceType.SPB,
};

/** The insurance that covers a line's phone. */
export const insuranceOf = (
  insurances: Person['assurances'],
  contractId: Maybe<string>,
): Insurance | undefined =>
  insurances?.items?.find(
    ({ equipementsCouverts }) =>
      contractId && equipementsCouverts?.some((one) => one?.contratServices?.noReference === contractId),
  );

export function insuranceTypeOf(insurance: Insurance | undefined): AssuranceType {
  // A missing insurance counts as none too, so the partner below is read only from an active one.
  if (insurance?.statut !== 'ACTIVE') return AssuranceType.NONE;
  return types[insurance.offrePartenaire?.partenaire ?? ''] ?? AssuranceType.OTHER;
}
