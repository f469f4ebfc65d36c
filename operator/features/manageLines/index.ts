import { GatewayError } from '../../gateway/GatewayError';
import { ofContract } from '../../gateway/RootField';
import type { Feature } from '../Feature';
import { articles } from './articles';
import { lineUserPage } from './lineUserPage';

const longestName = 64;

const personalise = ofContract((contract, { args, customer }) => {
  const { nom, enfant } = args as { nom: string; enfant: boolean };
  if (!customer.person.contratsSignes?.items?.includes(contract)) {
    throw new GatewayError('Seul le titulaire peut personnaliser une ligne');
  }
  if (nom.length > longestName) throw new GatewayError('Ce nom est trop long');
  if (enfant && contract.typeLigne !== 'MOBILE') throw new GatewayError("Cette ligne n'est pas mobile");
  contract.personnalisationContrat = { nom: nom || null, enfant };
  return contract.personnalisationContrat;
});

export const manageLines: Feature = {
  fields: { modifierPersonnalisationContrat: personalise },
  backends: { 'www.valmorin.example': [lineUserPage], 'content.valmorin.example': [articles] },
};
