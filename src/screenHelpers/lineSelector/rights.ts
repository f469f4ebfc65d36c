import type { Maybe } from '@/core/types/Answered';
import type { Contract } from '@/core/types/contract';
import type { UsedContracts } from '@/core/types/person';
import { UserRight, UserRightSolvanta } from '@/core/UserRight';
import { getUserRight } from '@/core/utils/userRights';

export interface FullName {
  firstname: Maybe<string>;
  lastname: Maybe<string>;
}

const solvantaRights: Partial<Record<UserRight, UserRightSolvanta>> = {
  [UserRight.HOLDER]: UserRightSolvanta.HOLDER,
  [UserRight.DELEGATED]: UserRightSolvanta.DELEGATED,
  [UserRight.RESTRICTED]: UserRightSolvanta.RESTRICTED,
};

/** A right in the words of offers with family benefits. */
export const toSolvanta = (right: UserRight | undefined): UserRightSolvanta | undefined =>
  right && solvantaRights[right];

export const rightOn = (contract: Maybe<Contract>): UserRight =>
  getUserRight(contract?.utilisateur?.profilDroits);

/** What somebody without contracts of their own may do: the first contract that says so decides. */
export function rightOfUser(contracts: Maybe<Contract[]>): UserRight | undefined {
  const right = rightOn(contracts?.find(({ utilisateur }) => utilisateur?.profilDroits));
  return right === UserRight.DELEGATED || right === UserRight.RESTRICTED ? right : undefined;
}

/** Whom to turn to, for each holder whose lines the person uses. A holder without any name gives nothing. */
export const namesOfHolders = (used: Maybe<UsedContracts>): (FullName | undefined)[] | undefined =>
  used?.items?.map((item) => {
    const holder = item?.titulaire;
    const named = [holder, holder?.representantLegal].find((person) => person?.nom || person?.prenom);
    return named ? { firstname: named.prenom, lastname: named.nom } : undefined;
  });
