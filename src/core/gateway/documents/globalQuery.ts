import type { GlobalData } from '@/core/types/globalData';

import { graphDocument } from '../graphDocument';
import type { GraphDocument } from '../graphDocument';
import { contractFields, contractFilter, contractFragments } from './contractFields';
import { insuranceFields, lineFields } from './lineFields';

export interface GlobalVariables {
  id: string;
  /** Asks for the contracts that the person uses instead of those that they signed. */
  isFetchUsedContracts?: boolean;
  /** Chooses who says whether the person may change their contact details. */
  isQuillonCCCEnabled?: boolean;
}

const personFields = `
  civilite prenom nom dateNaissance raisonSociale type comptesAcces
  coordonneesContact { telephones { numero telephonePrincipal } emails { email emailPrincipal } }
  changementProprietaireFixeEncours
  representantLegal { civilite prenom nom }
`;

/** All that the application wants to know of a person when they come in, in one request. */
export const getGlobalQuery = (isCancelledCustomers: boolean): GraphDocument<GlobalData, GlobalVariables> => {
  const wanted = `@SPL(query: """${contractFilter(isCancelledCustomers)}""")`;
  return graphDocument(`
    query Global(
      $id: String!
      $isFetchUsedContracts: Boolean = false
      $isQuillonCCCEnabled: Boolean = false
    ) {
      consulterEligibiliteFibre(idPersonne: $id) @skip(if: $isFetchUsedContracts) {
        offreRaccordement { eligibleFTTH }
      }
      consulterPersonne(id: $id) {
        ${personFields}
        contratsSignes @skip(if: $isFetchUsedContracts) {
          items ${wanted} { ${contractFields({ isSigned: true })} }
        }
        contratsUtilises @include(if: $isFetchUsedContracts) {
          items ${wanted} { ${contractFields({ isSigned: false })} }
        }
        lignes { items { ${lineFields('@skip(if: $isFetchUsedContracts)')} } }
        assurances @skip(if: $isFetchUsedContracts) { ${insuranceFields} }
      }
      getFeatureToggles(id: "ardex") { toggles { name enabled variants { name enabled } } }
      consulterAvantagesAbonnementsPersonne(idPersonne: $id) {
        totalAvantages totalAvantagesNonSolvanta totalAvantagesSolvanta
        contrats { noReference avantages { dateFinValidite packFamille remiseTTC libelle idOffre } }
      }
      consulterContratsUtilisesPersonne(id: $id) {
        items { titulaire { nom prenom representantLegal { nom prenom } } }
      }
      consulterEligibiliteChangementCoordonneesContact(idPersonne: $id) @skip(if: $isQuillonCCCEnabled) {
        _actions {
          demandeChangementLogin { input { choixPossible { telephones { estModifiable numero } } } }
        }
        identite { cible }
      }
      consulterEligibiliteChangementCoordonneesMailContact(idPersonne: $id)
        @include(if: $isQuillonCCCEnabled) {
        eligible personnalisation
      }
    }
    ${contractFragments}
  `);
};
