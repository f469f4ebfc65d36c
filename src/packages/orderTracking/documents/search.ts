import { kit } from '../kit';
import type { Received } from '../types';
import { document } from './gateway';

export type FoundOrder = Received<{
  idCommande: string;
  dateEnregistrement: string;
  statut: string;
  consultationCommandeCommerciale: {
    version: string;
    acheteur: { noPersonne: string };
    offresAchetees: {
      causeChangementActivite: string;
      type: string;
      elementsCommandes: {
        type: string;
        libelleCommercial: string;
        demandePortabiliteFixe: { numeroAPorter: string };
      }[];
      contexteContractuel: { demandePortabilite: { msisdnPorte: string } };
    }[];
    adresseFacturation: { nom: string; prenom: string };
    email: string;
  };
  suiviCommandeCommerciale: { parcours: { type: string; produits: { typeOffre: string }[] }[] };
}>;

type ResultsPage = Received<{ resultsCount: number; items: FoundOrder[] }>;

const argumentOfVariable = {
  offset: 'offset',
  limit: 'limit',
  commandId: 'id',
  email: 'email',
  clientContactNumber: 'numeroContact',
  lastName: 'nom',
  firstName: 'prenom',
  birthDate: 'dateNaissance',
  msisdnPorte: 'msisdnPorte',
  iccId: 'iccid',
  imei: 'imei',
  commandStatut: 'statut',
  creationDateStart: 'dateCreationDebut',
  creationDateEnd: 'dateCreationFin',
  login: 'login',
  typeOffre: 'typeOffre',
  typesActeurCreateur: 'typesActeurCreateur',
};

export type SearchVariables = Partial<typeof argumentOfVariable>;

const bindings = Object.entries(argumentOfVariable);
const declarations = bindings.map(([variable]) => `$${variable}: String`).join(', ');
const searchArguments = bindings.map(([variable, argument]) => `${argument}: $${variable}`).join(', ');

const resultsPage = `
  resultsCount
  items {
    idCommande dateEnregistrement statut
    consultationCommandeCommerciale {
      version
      acheteur { noPersonne }
      offresAchetees {
        causeChangementActivite type
        elementsCommandes { type libelleCommercial demandePortabiliteFixe { numeroAPorter } }
        contexteContractuel { demandePortabilite { msisdnPorte } }
      }
      adresseFacturation { nom prenom }
      email
    }
    suiviCommandeCommerciale { parcours { type produits { typeOffre } } }
  }
`;

export const GET_SEARCH_RESULT = document<{ rechercherCommandeCommerciale: ResultsPage }, SearchVariables>(`
  query GetSearchResult(${declarations}) { rechercherCommandeCommerciale(${searchArguments}) { ${resultsPage} } }
`);

export const GET_ADDRESS_KO = document<
  { listerControlesAdressesCommandes: ResultsPage },
  Pick<SearchVariables, 'offset' | 'limit'>
>(`
  query AddressKoResults($offset: String, $limit: String) {
    listerControlesAdressesCommandes(offset: $offset, limit: $limit) { ${resultsPage} }
  }
`);

export const getSearchResult = kit.resolver(GET_SEARCH_RESULT);
export const getAddressKo = kit.resolver(GET_ADDRESS_KO);
