import { ofPerson } from '../../gateway/RootField';
import type { Feature } from '../Feature';
import { addressFields } from './addresses';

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
  cases: {
    claire: ({ person }) => person.comptesAcces?.push('famille.fontanel@kubo.example'),
  },
};
