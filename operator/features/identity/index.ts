import { ofPerson } from '../../gateway/RootField';
import type { Feature } from '../Feature';
import { camille, commandeGestionIdentite } from './accounts';
import { identities, otpGrant } from './backends';

export const identity: Feature = {
  fields: {
    commandeGestionIdentite,
    consulterCoordonneesContact: ofPerson(({ person }) => person.coordonneesContact),
  },
  backends: { 'api.valmorin.example': [identities], 'sso.valmorin.example': [otpGrant] },
  people: [camille],
  cases: {
    thomas: ({ person }) =>
      person.comptesAcces?.push('t.renard@mail.example', 'renard69@mail.example', 'thomas@atelier.example'),
  },
};
