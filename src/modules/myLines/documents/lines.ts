/*
 * Defines the GraphQL requests about a person's lines and about one line's plan, user, discounts
 * and SIM. MY_LINES loads the lines together by person; the others ask about one contract, access
 * point or SIM. In MY_LINES a single flag both skips and includes: by default the signed contracts
 * and the insurances are asked for, and with isFetchUsedContracts the used contracts come in their
 * place, so an answer holds one of the two lists. The lines themselves are asked for either way.
 */
import { contractFilter, offerFields } from '@/core/gateway/documents/contractFields';
import { insuranceFields, lineFields } from '@/core/gateway/documents/lineFields';
import { graphDocument } from '@/core/gateway/graphDocument';
import type { Answered } from '@/core/types/Answered';
import type { GlobalData } from '@/core/types/globalData';
import type { Line } from '@/core/types/person';

import type { PackageChangeEligibility, ReconstructedOffer, SimRecord } from '../types';

/**
 * Names the two root fields that MY_LINES asks for; a third would have to be added here as well.
 */
export type MyLinesAnswer = Pick<GlobalData, 'consulterEligibiliteFibre' | 'consulterPersonne'>;

/**
 * Written once for both lists of contracts, so that they share a filter and fields. The triple
 * quotes make a GraphQL block string, in which the filter may hold plain double quotes.
 */
const contracts = `items @SPL(query: """${contractFilter(false)}""") { ${offerFields({ isSigned: true })} }`;

/** The person's lines with their offers: of the contracts that they signed or, as asked, of those that they use. */
export const MY_LINES = graphDocument<MyLinesAnswer, { id: string; isFetchUsedContracts?: boolean }>(`
  query MyLines($id: String!, $isFetchUsedContracts: Boolean = false) {
    consulterEligibiliteFibre(idPersonne: $id) { offreRaccordement { eligibleFTTH } }
    consulterPersonne(id: $id) {
      comptesAcces
      lignes { items { ${lineFields('@skip(if: $isFetchUsedContracts)')} } }
      assurances @skip(if: $isFetchUsedContracts) { ${insuranceFields} }
      contratsSignes @skip(if: $isFetchUsedContracts) { ${contracts} }
      contratsUtilises @include(if: $isFetchUsedContracts) { ${contracts} }
    }
  }
`);

/** Whether a line's plan can be changed. */
export const CONSULTER_ELIGIBILITE_MAINTENANCE_OFFRES = graphDocument<
  PackageChangeEligibility,
  { idContrat: string }
>(`
  query ConsulterEligibiliteMaintenanceOffres($idContrat: String!) {
    consulterEligibiliteMaintenanceOffres(idContrat: $idContrat, typeAction: "MIGRATION_OP") {
      eligible messages { code }
    }
  }
`);

/** Who uses the line of an access point. */
export const REFRESH_LINE_USER = graphDocument<
  Answered<{ consulterLigne: Pick<Line, 'utilisateur'> }>,
  { idPA: string }
>(`
  query RefreshLineUser($idPA: String!) { consulterLigne(idPA: $idPA) { utilisateur { nom prenom } } }
`);

/** Whether a line may pass to another user. */
export const CONSULTER_ELIGIBILITE_CHANGEMENT_UTILISATEUR = graphDocument<
  Answered<{ consulterEligibiliteChangementUtilisateur: Answered<{ eligible: boolean }> }>,
  { idContrat: string }
>(`
  query ConsulterEligibiliteChangementUtilisateur($idContrat: String!) {
    consulterEligibiliteChangementUtilisateur(idContrat: $idContrat) { eligible }
  }
`);

/** A mobile plan with the options that became a part of it. */
export const CALCULATE_RECONSTRUCTED_DATA = graphDocument<
  Answered<{ calculerDonneesReconstituees: Answered<{ offrePrincipale: ReconstructedOffer }> }>,
  { idContrat: string }
>(`
  query CalculerDonneesReconstituees($idContrat: String!) {
    calculerDonneesReconstituees(idContrat: $idContrat) {
      offrePrincipale {
        prefixeLibelle libelleCommercial enveloppeDataReconstitue presence5G montantReconstitue
      }
    }
  }
`);

/**
 * The discounts on one contract's subscription. Callers pass noRef, although the field's own
 * argument is noReference.
 */
export const CONSULTER_ABONNEMENT_CONTRAT = graphDocument<
  Answered<{
    consulterAbonnementContrat: Answered<{
      contrat: Answered<{
        /**
         * A list, so one subscription can have several discounts, and packFamille is told of each.
         */
        abonnement: Answered<{ avantages: Answered<{ packFamille: boolean; remiseTTC: number }>[] }>;
      }>;
    }>;
  }>,
  { noRef: string }
>(`
  query ConsulterAbonnementContrat($noRef: String!) {
    consulterAbonnementContrat(noReference: $noRef) {
      contrat { abonnement { avantages { packFamille remiseTTC } } }
    }
  }
`);

/**
 * Picked from SimRecord so that names and types stay those of the record; the query below selects
 * the same three fields.
 */
type DigitalSim = Pick<SimRecord, 'etatPlateforme' | 'codeActivation' | 'adresseSmdp__PLUS'>;

/**
 * The support is read beside the profile, not within it.
 */
export const CONSULTER_SIM = graphDocument<
  Answered<{ consulterSim: Answered<{ profilESim: DigitalSim; support: string }> }>,
  { iccid: string }
>(`
  query ConsulterSim($iccid: String!) {
    consulterSim(iccid: $iccid) {
      profilESim { etatPlateforme codeActivation adresseSmdp__PLUS }
      support
    }
  }
`);
