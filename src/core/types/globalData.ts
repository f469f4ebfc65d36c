import type { Answered } from './Answered';
import type { SubscriptionBenefits } from './benefits';
import type { Person, UsedContracts } from './person';

type Toggle = Answered<{ name: string; enabled: boolean }>;

/** What the one request after a sign-in answers. */
export type GlobalData = Answered<{
  consulterEligibiliteFibre: Answered<{ offreRaccordement: Answered<{ eligibleFTTH: boolean }> }>;
  consulterPersonne: Person;
  getFeatureToggles: Answered<{ toggles: (Toggle & Answered<{ variants: Toggle[] }>)[] }>;
  consulterAvantagesAbonnementsPersonne: SubscriptionBenefits;
  consulterContratsUtilisesPersonne: UsedContracts;
  consulterEligibiliteChangementCoordonneesContact: Answered<{
    _actions: Answered<{
      demandeChangementLogin: Answered<{
        input: Answered<{
          choixPossible: Answered<{ telephones: Answered<{ estModifiable: boolean; numero: string }>[] }>;
        }>;
      }>;
    }>;
    identite: Answered<{ cible: boolean }>;
  }>;
  consulterEligibiliteChangementCoordonneesMailContact: Answered<{
    eligible: boolean;
    personnalisation: boolean;
  }>;
}>;
