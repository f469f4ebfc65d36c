import type { Maybe } from '@/core/types/Answered';
import { returnNotNullNorUndefinedArray } from '@/core/utils/values';

import { Labels, LineType, Status } from '../enums';
import type { BilledContract, PairedContract } from '../types';
import { formatPhoneNumber } from './formats';

/** The contracts of a person; absent as long as nobody has answered. */
type Contracts = Maybe<BilledContract[]>;

export interface Plan {
  label?: string;
  /** The line's contract has ended. */
  suspended?: boolean;
}

/** Whether a contract is for a plain box. */
export const isFAI = ({ typeLigne, abonnement }: BilledContract): boolean =>
  typeLigne === LineType.FIXE && !abonnement?.offreKelmar;

export const isFAIM = ({ abonnement }: BilledContract): boolean => abonnement?.offreDataMobile === true;

export const isFNB = ({ partitionSic }: BilledContract): boolean => partitionSic === 1;

export const isTerminated = ({ statut }: BilledContract): boolean => statut === Status.CANCELLED;

export const getActiveContracts = (contracts: BilledContract[]): BilledContract[] =>
  contracts.filter((contract) => !isTerminated(contract));

export const getTerminatedContracts = (contracts: BilledContract[]): BilledContract[] =>
  contracts.filter(isTerminated);

export const hasActiveContracts = (contracts: BilledContract[]): boolean =>
  getActiveContracts(contracts).length > 0;

/** Tells whose number is one of these, however each is written. */
function hasNumberAmong(numbers: Maybe<string>[]) {
  const wanted = new Set(returnNotNullNorUndefinedArray(numbers).map(formatPhoneNumber));
  return ({ numeroTel }: PairedContract) => !!numeroTel && wanted.has(formatPhoneNumber(numeroTel));
}

export const getContractWithLines = (contracts: Contracts, numbers: string[]): BilledContract | undefined =>
  contracts?.find(hasNumberAmong(numbers));

export const getContractsWithLines = (
  contracts: BilledContract[],
  lines: { number?: Maybe<string> }[],
): BilledContract[] => contracts.filter(hasNumberAmong(lines.map(({ number }) => number)));

export const getAllContractsWithLine = (number: string, contracts: BilledContract[]): BilledContract[] =>
  contracts.filter(hasNumberAmong([number]));

/** Sorts the list itself, the latest first. */
export const getSortedByActivationDateContracts = (contracts: BilledContract[]): BilledContract[] =>
  contracts.sort((a, b) => {
    const [first, second] = [a, b].map(({ abonnement }) => abonnement?.dateActivation);
    return first && second ? Date.parse(second) - Date.parse(first) : 0;
  });

/** What a line is called on an invoice. Only boxes, and lines that are billed with them, have a name. */
export function getPlan(number: string, contracts: BilledContract[]): Plan {
  const boxes = contracts.filter((contract) => isFAI(contract) || isFAIM(contract) || isFNB(contract));
  const ofLine = getAllContractsWithLine(number, boxes);
  const contract = getActiveContracts(ofLine)[0] ?? getSortedByActivationDateContracts(ofLine)[0];
  if (!contract) return {};
  const label = isFAI(contract) ? Labels.FAI : contract.abonnement?.libelle;
  return { ...(label && { label }), suspended: isTerminated(contract) };
}

export const hasOnlyLandline = (contracts: BilledContract[]): boolean => contracts.every(isFAI);

/** The first contract paired with one of these whose number is among the given ones. */
export const getSarvoContract = (
  contracts: BilledContract[],
  numbers: string[],
): PairedContract | undefined =>
  returnNotNullNorUndefinedArray(contracts.map(({ contratAppaireSarvo }) => contratAppaireSarvo)).find(
    hasNumberAmong(numbers),
  );

export const getSarvoLine = (contract: Maybe<PairedContract>): Maybe<string> => contract?.numeroTel;

export const getContractsLines = (contracts: BilledContract[]): string[] =>
  contracts.flatMap(({ numeroTel }) => numeroTel || []);
