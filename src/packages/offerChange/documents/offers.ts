/*
 * Holds the gateway requests about plans: what a change would cost and affect, whether a contract
 * may change, which products the catalogue describes, and what the person already holds. Each
 * query text is paired with the type of its answer and of its variables, so a field added to one
 * has to be added to the other by hand; the compiler doesn't compare them. Requests whose
 * variables include Benched send the bench header, the others don't.
 */
import type { Answered, AnsweredList } from '@/core/types/Answered';

import { onBench, resolverOf } from './resolver';
import type { Benched } from './resolver';
import type {
  HeldContract,
  ImpactsPu,
  ListedOffer,
  MainOffer,
  Product,
  Simulation,
  Validation,
} from './types';

/**
 * Compares the plan held with the possible targets. The contract is asked for in the same request,
 * so its commitment's end date comes with the simulations and needs no second call.
 */
const SIMULATE_IMPACT_OFFER = `
  query SimulateImpactOffer($typeParcours: String!, $idContrat: String!, $xBench: String) {
    simulerImpactsOffres(typeParcours: $typeParcours, idContrat: $idContrat) ${onBench} {
      offrePrincipaleDetenue {
        idOffre libelleFacture montantReconstitue enveloppeDataReconstitue famillesVente { idFamilleVente }
      }
      simulations {
        offrePrincipaleCible {
          idOffre libelleFacture libelleCommercial montantReconstitue tarifTTC enveloppeDataReconstitue
          dateEffet coutMigration
          famillesVente { idFamilleVente }
          dureeEngagement { dateFinEngagement duree uniteDuree }
        }
        offresSecondairesCibles { idOffre typeOffre libelleFacture libelleCommercial tarifTTC dateFinValidite }
      }
    }
    consulterContrat(id: $idContrat) { dateFinEngagement }
  }`;
/**
 * Exported whole because the answer has two roots, and a reader may need both. MainOffer is used
 * for the plan held as well as for targets, though the plan held is asked for fewer fields: no
 * tarifTTC or dateEffet, for instance.
 */
export type OfferSimulation = Answered<{
  simulerImpactsOffres: Answered<{ offrePrincipaleDetenue: MainOffer; simulations: Simulation[] }>;
  consulterContrat: Answered<{ dateFinEngagement: string }>;
}>;
export const simulateImpactOfferResolver = resolverOf<
  OfferSimulation,
  Benched & { typeParcours: string; idContrat: string }
>(SIMULATE_IMPACT_OFFER);

const CONSULT_THE_OFFER = `
  query ConsultTheOffer($idOffre: String!, $xBench: String) {
    consulterOffre(idOffre: $idOffre) ${onBench} { idOffre }
  }`;
/**
 * Typed as a bare object: the text asks for nothing but the id, which the caller already has.
 */
export const consultTheOfferResolver = resolverOf<object, Benched & { idOffre: string }>(CONSULT_THE_OFFER);

/**
 * One query serves three uses, each switched on by its flag. GraphQL merges the repeated produits
 * selections into one list, so with isForCart alone each product has gencode, name and price. With
 * no flag set, just the gencode comes back.
 */
const CATALOGUE_CONSULT_PRODUCT = `
  query CatalogueConsultProduct(
    $type: String, $listGencode: String!, $xBench: String
    $isForOffers: Boolean = false, $isForOptions: Boolean = false, $isForCart: Boolean = false
  ) {
    catalogue_consulterProduit(type: $type, listGencode: $listGencode) ${onBench} {
      produits { gencode }
      produits @include(if: $isForOffers) { international_call sms_mms from_abroad data_envelope max_connection sku }
      produits @include(if: $isForOptions) {
        name small_image short_description price final_price identifiants_partenaire keywords
      }
      produits @include(if: $isForCart) { name price }
    }
  }`;
export const catalogConsultProductResolver = resolverOf<
  { catalogue_consulterProduit: Answered<{ produits: Product[] }> },
  Benched & {
    type: string;
    /**
     * One string, not an array, even where it names several products.
     */
    listGencode: string;
    /**
     * Flags left out take the query's default, false. Fields behind a flag that is off are absent
     * from the answer, although Product declares them.
     */
    isForOffers?: boolean;
    isForOptions?: boolean;
    isForCart?: boolean;
  }
>(CATALOGUE_CONSULT_PRODUCT);

/**
 * Shared by the two checks below, which ask different root fields but both answer with a single
 * flag.
 */
type Eligibility = Answered<{ eligible: boolean }>;

const ELIGIBILITY_RENEWAL = `
  query EligibilityRenewal($contractId: String!) {
    eligibiliteRenouvellement(idContrat: $contractId) { eligible }
  }`;
export const eligibilityRenewalResolver = resolverOf<
  { eligibiliteRenouvellement: Eligibility },
  { contractId: string }
>(ELIGIBILITY_RENEWAL);

/**
 * The alias sets the key under which the answer arrives, so it must match the key in the
 * resolver's type. The action is fixed in the text, which limits this check to MIGRATION_OP.
 */
const CONSULT_ELIGIBILITY_MAINTENANCE_OFFERS = `
  query ConsultEligibilityMaintenanceOffers($contractId: String!) {
    consultEligibilityMaintenanceOffers: consulterEligibiliteMaintenanceOffres(
      idContrat: $contractId, typeAction: "MIGRATION_OP"
    ) { eligible }
  }`;
export const consultEligibilityMaintenanceOfferResolver = resolverOf<
  { consultEligibilityMaintenanceOffers: Eligibility },
  { contractId: string }
>(CONSULT_ELIGIBILITY_MAINTENANCE_OFFERS);

/**
 * The root field and the list inside it have the same name, so the offers are found two levels
 * down, at offresAdditionnelles.offresAdditionnelles.
 */
const ADDITIONALS_OFFERS = `
  query AdditionalsOffers($contractId: String!) {
    offresAdditionnelles(idContrat: $contractId) { offresAdditionnelles { libelleCommercial } }
  }`;
export const additionalsOffersResolver = resolverOf<
  { offresAdditionnelles: Answered<{ offresAdditionnelles: Answered<{ libelleCommercial: string }>[] }> },
  { contractId: string }
>(ADDITIONALS_OFFERS);

/**
 * Lists the contracts that the person uses, each with the rights profile of its user, so rights
 * can be looked up by contract id.
 */
const CONSULT_PERSON = `
  query ConsultPerson($idPersonne: String!) {
    consulterPersonne(id: $idPersonne) { contratsUtilises { items { id utilisateur { profilDroits } } } }
  }`;
type UsedContract = Answered<{ id: string; utilisateur: Answered<{ profilDroits: string }> }>;
export const consultPersonResolver = resolverOf<
  { consulterPersonne: Answered<{ contratsUtilises: AnsweredList<UsedContract> }> },
  { idPersonne: string }
>(CONSULT_PERSON);

const CONSULTER_PERSONNE = `
  query ConsulterPrenom($personId: String!) {
    consulterPersonne(id: $personId) { prenom representantLegal { prenom } }
  }`;
/**
 * Holds the person's first name and that of the legal representative, if there is one; a reader
 * must allow for either to be missing.
 */
export type NamedPerson = Answered<{ prenom: string; representantLegal: Answered<{ prenom: string }> }>;
export const consulterPersonneResolver = resolverOf<{ consulterPersonne: NamedPerson }, { personId: string }>(
  CONSULTER_PERSONNE,
);

/**
 * Declared as a mutation even though it asks for a list, so it must be sent as one. The offer ids
 * travel in the body.
 */
const CONSULT_LIST_OFFERS = `
  mutation ConsultListOffers($body: ConsulterListeOffresIn!) {
    consulterListeOffres(body: $body) { offres { idOffre compatibleAvecRemises { type } } }
  }`;
export const consultListOffersResolver = resolverOf<
  { consulterListeOffres: Answered<{ offres: ListedOffer[] }> },
  { body: { idOffres: string[]; typeOffre: string } }
>(CONSULT_LIST_OFFERS);

/**
 * Asks for the contracts not terminated, with the plan's advantages, so that family packs among
 * the person's other lines can be found.
 */
const CONSULT_OPERATOR_CONTEXT = `
  query ConsultOperatorContext($idPersonne: String!) {
    consultOperatorContext: consulterContexteOperateur(idPersonne: $idPersonne) {
      contratsServiceNonResilies { idContrat offrePrincipale { libelleCommercial avantages { packFamille } } }
    }
  }`;
export const consultOperatorContextResolver = resolverOf<
  { consultOperatorContext: Answered<{ contratsServiceNonResilies: HeldContract[] }> },
  { idPersonne: string }
>(CONSULT_OPERATOR_CONTEXT);

/**
 * Plain text spliced into the query below, not a GraphQL fragment. Using it for both forfaitActuel
 * and impactSimulation keeps the two sides the same shape, so before and after can be compared
 * field by field.
 */
const totals = '{ remisesSolvanta { montantGlobal } offresPrincipales { montantGlobal } }';
/**
 * Spliced in for contracts and for orders in progress, which is why both can share one type for
 * their advantages.
 */
const advantages = '{ avantages { action packFamille libelle remiseTTC } }';
/**
 * Covers the whole person, not just the contract being changed: the totals before and after, the
 * effect on each contract, and the orders still in progress.
 */
const SIMULATE_IMPACTS_PU = `
  mutation SimulateOfferImpactsPU($idPersonne: String!, $body: SimulerImpactsPUIn!) {
    simulerImpactsPU(idPersonne: $idPersonne, body: $body) {
      recapitulatifPU { forfaitActuel ${totals} impactSimulation ${totals} }
      contrats {
        idContrat msisdn numeroVoip
        opApplicable ${advantages}
        offresSecondaires { idOffre libelleCommercial tarifTTC }
      }
      commandesCommercialesEnCours { offresPrincipales ${advantages} }
      messages { code }
    }
  }`;
/**
 * idOffreCible is a list even when a single plan is simulated.
 */
export const simulateImpactsPUResolver = resolverOf<
  { simulerImpactsPU: ImpactsPu },
  { idPersonne: string; body: { parcours: string; idContrat: string; idOffreCible: string[] } }
>(SIMULATE_IMPACTS_PU);

const VALIDATE_IMPACT_OFFERS = `
  mutation ValidateImpactOffers($idContrat: String!, $body: ValiderImpactOffresIn!) {
    validerImpactOffres(idContrat: $idContrat, body: $body) {
      offrePrincipaleCible { dateEffet coutMigration dateFinApplicationFraisMigration }
      offresSecondaires {
        idOffre typeOffre action libelleFacture libelleCommercial tarifTTC famillesVente { idFamilleVente }
      }
      dateFinEngagementTotal
    }
  }`;
/**
 * The body is typed as any object, so the compiler won't notice a wrong or missing field in it;
 * whoever builds it must follow ValiderImpactOffresIn.
 */
export const validateImpactOffersResolver = resolverOf<
  { validerImpactOffres: Validation },
  { idContrat: string; body: object }
>(VALIDATE_IMPACT_OFFERS);
