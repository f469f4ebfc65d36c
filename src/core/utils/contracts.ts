import { ContractStatus, ContractType, LoginType } from '@/core/enums';
import type { Maybe } from '@/core/types/Answered';
import type { Contract } from '@/core/types/contract';
import type { Person } from '@/core/types/person';

import { is4GOr5GBox, isKubo, isMobile } from './lineTypes';

/** A contract that can be told apart from others. */
export type KnownContract = Contract & { id: string };

export const hasValidId = (contract: Contract): contract is KnownContract => !!contract.id;

/** Each contract once, as it first stands in the list. One without an id can't be told apart, and is left out. */
export function unique<Item extends Contract>(contracts: Item[]): Item[] {
  const byId = new Map<string, Item>();
  for (const contract of contracts) {
    // After a partial failure, the gateway's lists hold nulls.
    const id = contract?.id;
    if (id != null && !byId.has(id)) byId.set(id, contract);
  }
  return [...byId.values()];
}

/** Whether the person holds contracts, rather than only using somebody else's. An empty list counts. */
export const hasContratSignes = (person: Maybe<Person>): boolean =>
  Array.isArray(person?.contratsSignes?.items);

const listOf = (items: Maybe<Contract[]>) => (Array.isArray(items) ? items : []);

/** All contracts of a person, the signed ones first. */
export const concatContract = (person: Maybe<Person>): KnownContract[] =>
  unique([...listOf(person?.contratsSignes?.items), ...listOf(person?.contratsUtilises?.items)]).filter(
    hasValidId,
  );

export const isContractResigned = (contract: Maybe<Contract>): boolean =>
  contract?.statut === ContractStatus.RESIGNED;

export const isAllContractsResigned = (contracts: Maybe<Contract[]>): boolean =>
  !!contracts?.length && contracts.every(isContractResigned);

export const isProspect = (loginType: Maybe<string>): boolean =>
  loginType?.toUpperCase() === LoginType.BANALISED;

/** Which kinds of contract an account has. Boxes on the mobile network count as mobile. */
export const getContractType = (contracts: Maybe<Contract[]>): ContractType | null => {
  const hasBox = contracts?.some(isKubo);
  const hasMobile = contracts?.some((contract) => isMobile(contract) || is4GOr5GBox(contract));
  if (hasBox && hasMobile) return ContractType.BOTH;
  if (hasBox) return ContractType.BOX;
  return hasMobile ? ContractType.MOBILE : null;
};

export const isCompatibleContractType = (a: ContractType, b: ContractType): boolean =>
  a === b || [a, b].includes(ContractType.BOTH);
