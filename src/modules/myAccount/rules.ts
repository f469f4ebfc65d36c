import { compareStructural } from 'mobx';

import type { Maybe } from '@/core/types/Answered';
import type { Contract } from '@/core/types/contract';
import type { Line } from '@/core/types/person';

import { contratDocumentType } from './types';
import type {
  BillingAccountAddress,
  BillingAddressEntry,
  ContractDocument,
  ContractOrder,
  ContractPapers,
  InstallAddressEntry,
} from './types';

export const filterAdressEnum = { ACTIVE: 'ACTIVE', ADRESSE_INSTALLATION: 'adresseInstallation' } as const;

/** The numbers of the lines on each billing account, by the account's id. */
export function numbersByAccount(contracts: Contract[]): Map<string, string[]> {
  const accounts = new Map<string, string[]>();
  for (const { _linksList, numeroTel } of contracts) {
    const id = _linksList?.[0]?.href?.split('/')[2];
    if (id && numeroTel) accounts.set(id, [...(accounts.get(id) ?? []), numeroTel]);
  }
  return accounts;
}

/** One entry for each distinct address, with the lines of all accounts that are billed there. */
export function groupBillingAddresses(
  accounts: Map<string, string[]>,
  items: BillingAccountAddress[],
): BillingAddressEntry[] {
  const entries: BillingAddressEntry[] = [];
  for (const [accountId, numbers] of accounts) {
    for (const { id, adresseFacturation: address } of items) {
      if (!address || !id?.includes(accountId)) continue;
      const entry = entries.find((known) => compareStructural(known.address, address));
      if (entry) entry.phoneNumber.push(...numbers);
      else entries.push({ address, phoneNumber: [...numbers] });
    }
  }
  return entries;
}

/** One entry for each distinct address at which an active line is installed. */
export function groupInstallAddresses(lines: Line[]): InstallAddressEntry[] {
  const entries: InstallAddressEntry[] = [];
  for (const line of lines) {
    const adresseInstallation = line[filterAdressEnum.ADRESSE_INSTALLATION];
    if (line.statut !== filterAdressEnum.ACTIVE || !adresseInstallation) continue;
    const numbers = line.numeroTel ? [line.numeroTel] : [];
    const entry = entries.find((known) => compareStructural(known.adresseInstallation, adresseInstallation));
    if (entry) entry.numbers.push(...numbers);
    else entries.push({ adresseInstallation, numbers });
  }
  return entries;
}

const signedContract: string = contratDocumentType.CONTRAT_TKO;

export const isSignedContract = ({ statut }: ContractOrder): boolean => statut === signedContract;

export const signedContractsIn = (documents: ContractDocument[]): ContractDocument[] =>
  documents.filter(({ typeDocument }) => typeDocument === signedContract);

export const documentsOfOrder = (
  documents: ContractDocument[],
  orderId: Maybe<string>,
): ContractDocument[] =>
  orderId ? documents.filter(({ commande }) => commande?.idCommande === orderId) : [];

export const contractIdOf = (order: ContractOrder): Maybe<string> =>
  order.offresAchetees?.[0]?.contexteContractuel?.contratServices?.noReference;

/** The signed contract belongs to no order, and is listed like one after the others. */
export function withSignedContract({ documents, orders }: ContractPapers): ContractPapers {
  const [signed] = signedContractsIn(documents);
  if (!signed) return { documents, orders };
  const entry = { id: signed.idDocument, dateEnregistrement: signed.dateCreation, statut: signedContract };
  return { documents, orders: [...orders, entry] };
}

export const isListed = (order: ContractOrder, documents: ContractDocument[]): boolean =>
  isSignedContract(order) ||
  (!!contractIdOf(order) && order.statut !== 'ANNULE' && documentsOfOrder(documents, order.id).length > 0);
