import type { Contract } from '@/core/types/contract';

import type { Request } from '../../gateway/RootField';
import { nameOf } from '../../people/customers';
import { openCheckout } from '../cardProvider';
import { addressOf, billingAccountOf } from './addresses';
import { personalInfo } from './identityPage';

/** The account that pays a contract. Only one that is debited has bank details. */
export function compteFacturation(contract: Contract, { customer }: Request) {
  const account = billingAccountOf(customer, contract);
  if (!account) return null;
  const { id, isDebited } = account;
  const adresseFacturation = addressOf(customer, account);
  const compteBancaire = {
    iban: `FR769999900000${id.padStart(11, '0')}00`,
    bic: 'ESSAFRPP',
    nomBanque: 'Banque des Essais',
    titulaire: nameOf(customer),
    mandatPrelevement: `RUM-${id}`,
    dateSignatureMandat: contract.dateCreation,
  };
  return isDebited
    ? { id, adresseFacturation, modePaiement: 'PRELEVEMENT', compteBancaire }
    : { id, adresseFacturation, modePaiement: 'CARTE_BANCAIRE', compteBancaire: null };
}

/** The provider keeps no cards for Yanis while his bank refuses to pay: his link has no address. */
export function recupererLienPortefeuilleCB({ customer, operator }: Request) {
  const { url, fields } = openCheckout(operator, {
    label: `Titulaire : ${nameOf(customer)}`,
    onAccepted: () => true,
    returnUrl: () => personalInfo,
  });
  return {
    urlPage: customer.scope === 'yanis' ? null : url,
    methodeHttp: 'POST',
    modeIntegrationPagePartenaire: 'IFRAME',
    parametres: fields,
  };
}
