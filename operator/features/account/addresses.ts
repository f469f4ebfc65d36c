import type { Contract } from '@/core/types/contract';

import { ofPerson } from '../../gateway/RootField';
import type { RootFields } from '../../gateway/RootField';
import { addresses } from '../../people/addresses';
import type { BillingAccount } from '../../people/billing';
import type { Customer } from '../../people/Customer';
import { perCustomer } from '../Feature';

/** The address that a holder has given for their bills since the first day. */
export const movedBillsOf = perCustomer(
  (): Partial<Record<'numero' | 'rue' | 'codePostal' | 'ville', string>> => ({}),
);

/** Bills go to where the account's first box stands. Claire has those for her mobiles sent to her office. */
export function addressOf(customer: Customer, { lines }: BillingAccount) {
  const box = lines.find(({ line }) => line?.adresseInstallation)?.line?.adresseInstallation;
  const office = { numero: '85', rue: 'cours des Canuts', codePostal: '69004', ville: 'Lyon' };
  const isOffice = !box && customer.scope === 'claire';
  const { numero, rue, codePostal, ville } = isOffice ? office : (box ?? addresses.rennes);
  return {
    numero,
    rue,
    codePostal,
    ville,
    pays: 'France',
    complementAdresse1: isOffice ? 'Bâtiment B' : null,
    complementAdresse2: null,
    ...movedBillsOf(customer),
  };
}

export const addressFields: RootFields = {
  consulterComptesFacturationPersonne: ofPerson((customer) => ({
    items: (customer.person.contratsSignes ? customer.billing.accounts : []).map((account) => ({
      id: `CF-${account.id}`,
      adresseFacturation: addressOf(customer, account),
    })),
  })),
};

export const billingAccountOf = ({ billing }: Customer, { id }: Contract): BillingAccount | undefined =>
  billing.accounts.find(({ lines }) => lines.some(({ contract }) => contract.id === id));
