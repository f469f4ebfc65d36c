import { ofPerson } from '../../gateway/RootField';
import type { Feature } from '../Feature';
import { addressFields } from './addresses';
import { changePages } from './changePages';
import { downloads } from './downloads';
import { identityPage } from './identityPage';
import { compteFacturation, recupererLienPortefeuilleCB } from './meansOfPayment';
import { appointments, listerPointDeVente } from './shops';

export const account: Feature = {
  fields: {
    ...addressFields,
    consulterEligibiliteChangementCoordonneesNumeroContact: ofPerson(({ person }) => ({
      // Not while a line is changing holder.
      eligible: !person.changementProprietaireFixeEncours,
      _actions: {
        demandeChangementCoordonneesContact: { input: { telephones: person.coordonneesContact?.telephones } },
      },
    })),
  },
  publicFields: { listerPointDeVente },
  personFields: { recupererLienPortefeuilleCB },
  contractFields: { compteFacturation },
  backends: {
    'api.valmorin.example': [downloads],
    'www.valmorin.example': [changePages, identityPage, appointments],
  },
  cases: {
    claire: ({ person }) => person.comptesAcces?.push('famille.fontanel@kubo.example'),
  },
};
