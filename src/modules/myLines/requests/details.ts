/*
 * Maps each detail of a line to the function that gets it from the gateway. A function receives
 * the contract and the request's client and stores, and hands a query to `ask` with a reader that
 * picks the value out of the response. Several return an empty value first when the contract shows
 * that there is nothing to ask. The outcome is a plain value or an `Incomplete`, which holds both
 * what was read and the error. `offers` joins one answer per offer, and `recommendedTerminals`
 * needs two queries in sequence.
 */
import { getXBenchValue } from '@/core/config/environments';
import { flag } from '@/core/flags/flags';
import { ask, Incomplete } from '@/core/gateway/ask';
import { hasFailedField } from '@/core/gateway/failedItems';
import { hasLosses } from '@/core/gateway/hasLosses';
import { joinAnswers } from '@/core/gateway/joinAnswers';
import type { KnownContract } from '@/core/utils/contracts';
import { isMobile } from '@/core/utils/lineTypes';

import * as catalogue from '../documents/catalogue';
import * as lines from '../documents/lines';
import { MCCMNC, RECHARGES_DATA_ACHETABLES } from '../documents/recharges';
import { extractGencodsFromData, byRecommendation, iccidOf, getAdditionnalOffersByContract } from '../rules';
import type { DetailName, DetailRequest, DetailValues } from '../store/LineDetails';
import { isConsulterEligibiliteMaintenanceOffres, unknownEligibility } from './packageChangeEligibility';

type Answer<Value> = Promise<Value | Incomplete<Value>>;
type DetailRequests = {
  /**
   * Mapped over `DetailName`, so a name without a function here doesn't compile, and each function
   * has to resolve to the type that `DetailValues` gives to its name.
   */
  [Name in DetailName]: (contract: KnownContract, request: DetailRequest) => Answer<DetailValues[Name]>;
};

/** The gateway answers an empty list, or null without errors, where there is none. What a line can't have isn't asked. */
export const detailRequests: DetailRequests = {
  offers: ({ offresAdditionnelles }, { client }) =>
    joinAnswers(
      (offresAdditionnelles?.offresAdditionnelles ?? []).flatMap(({ idOffre }) => {
        // An empty array vanishes in `flatMap`, so of three offers with one lacking its id, two
        // are asked about.
        if (!idOffre) return [];
        const request = { query: catalogue.CONSULTER_OFFRE, variables: { idOffre } };
        return [ask(client, request, (data) => data.consulterOffre?.caracteristiquesCommerciales ?? [])];
      }),
    ),

  // The contract plays no part, since the query takes no variables.
  subscribedPartenairesProducts: (_, { client }) =>
    ask(
      client,
      { query: catalogue.CATALOGUE_CONSULTER_PRODUIT },
      (data) => data.catalogue_consulterProduit?.produits ?? [],
    ),

  // The first query gives the recommended codes, the second the products behind them, so they
  // can't run together.
  async recommendedTerminals({ abonnement, eligibilitesRenouvellement, id, typeLigne }, { client, stores }) {
    if (!isMobile({ typeLigne }) || !eligibilitesRenouvellement?.eligible) return [];
    const recommendation = { query: catalogue.RECOMMANDER_TERMINAUX, variables: { idContrat: id } };
    const found = await ask(client, recommendation, (data) => data.recommanderTerminaux?.gencodes ?? []);
    // A partial recommendation still serves: its codes are taken out of the `Incomplete`, and the
    // second query goes on with them.
    const gencodes = found instanceof Incomplete ? found.value : found;
    if (gencodes.length === 0) return [];
    const variables = {
      contractId: id,
      gencodes: gencodes.join(','),
      idOffre: abonnement?.idOffre ?? '',
      idPerson: stores.authStore.idPerson,
      xBench: getXBenchValue(stores.benchStore),
    };
    const query = catalogue.CONSULTER_CATALOGUE_PRODUIT_CONTEXTUALISE;
    // The products are put back in the order of the codes, whatever order the catalogue answers
    // in.
    return ask(client, { query, variables }, (data) =>
      byRecommendation(data.CATALOGUE_consulterCatalogueContextualiseAvecPanier?.produits ?? [], gencodes),
    );
  },

  async packageChangeEligibility(contract, { client }) {
    if (!isMobile(contract)) return {};
    const query = lines.CONSULTER_ELIGIBILITE_MAINTENANCE_OFFRES;
    const request = { query, variables: { idContrat: contract.id } };
    return ask(client, request, (data) => {
      // The response is kept whole, not just its field. `eligible: true` without messages passes;
      // a message with a field besides `code` and `__typename` doesn't, and then the outcome
      // depends on whether the response has losses.
      if (isConsulterEligibiliteMaintenanceOffres(data)) return data;
      // What failed has a notice already, and what was known stays.
      return hasLosses(data) ? null : unknownEligibility;
    });
  },

  async products(contract, { client }) {
    const gencod = extractGencodsFromData(contract);
    if (!gencod) return [];
    const request = { query: catalogue.CONSULTER_PRODUIT, variables: { gencod } };
    // A single product becomes a list of one, and a null product an empty list.
    return ask(client, request, ({ consulterProduit }) => (consulterProduit ? [consulterProduit] : []));
  },

  async calculateReconstructedData(contract, { client }) {
    if (!isMobile(contract)) return {};
    const request = { query: lines.CALCULATE_RECONSTRUCTED_DATA, variables: { idContrat: contract.id } };
    return ask(client, request, (data) => data.calculerDonneesReconstituees?.offrePrincipale ?? {});
  },

  async rechargesDataAchetables(contract, { client, stores }) {
    if (!isMobile(contract)) return { rechargeData: [] };
    const variables = { MCCMNC, idContrat: contract.id, xBench: getXBenchValue(stores.benchStore) };
    // Read before the query leaves, so a toggle that changes meanwhile doesn't affect this answer.
    const keepsBoostData = stores.distantConfigStore.isToggleActive(flag.ENABLE_ROBUSTNESS_BOOSTDATA);
    return ask(client, { query: RECHARGES_DATA_ACHETABLES, variables }, (data) => {
      const found = data.consulterRechargesDataAchetables;
      // A failed field gives null, which keeps it apart from the empty list of a line that has
      // nothing to buy.
      if (hasFailedField(found, 'rechargesAchetables') && !found?.rechargesAchetables) return null;
      // What runs counts only beside what can be bought.
      if (!found?.rechargesAchetables) return { rechargeData: [] };
      const { boostData, rechargesAchetables: rechargeData } = found;
      // Spreading `false` adds nothing, so with the flag off the result has no `boostData` key at
      // all.
      return { rechargeData, ...(keepsBoostData && { boostData }) };
    });
  },

  async simList(contract, { client }) {
    // Made before the query because it is also the answer for a contract without a SIM number,
    // then with an empty `iccid`.
    const card = { contractId: contract.id, iccid: iccidOf(contract) ?? '' };
    if (!card.iccid) return card;
    const request = { query: lines.CONSULTER_SIM, variables: { iccid: card.iccid } };
    // `card` is spread after the profile, so the contract's own id and number win over fields of
    // the same name.
    return ask(client, request, ({ consulterSim: sim }) => ({
      ...sim?.profilESim,
      ...card,
      support: sim?.support,
    }));
  },

  async recommandedOptions(contract, { client }) {
    // No matching offer joins to an empty string, which ends the function below without a query.
    const listGencod = getAdditionnalOffersByContract(contract).join(',');
    if (!listGencod) return [];
    const request = { query: catalogue.CONSULTER_OPTIONS, variables: { listGencod } };
    return ask(client, request, (data) => data.catalogue_consulterProduit?.produits ?? []);
  },

  async userLine({ numeroTel }, { client, stores }) {
    const { items } = stores.myLinesStore.data?.lignes ?? {};
    const known = items?.filter((line) => line.numeroTel === numeroTel) ?? [];
    // The user and the access point are looked for separately, so they may come from different
    // entries with the same number.
    const user = known.find(({ utilisateur }) => utilisateur)?.utilisateur ?? {};
    const idPA = known.find(({ idPointAcces }) => idPointAcces)?.idPointAcces;
    // Without an access point there is nothing to query by, and the user already in the store is
    // the answer. It also fills in below when the response has none.
    if (!idPA) return user;
    const request = { query: lines.REFRESH_LINE_USER, variables: { idPA } };
    return ask(client, request, (data) => data.consulterLigne?.utilisateur ?? user);
  },

  async isEligibleToChangeUser({ id: idContrat }, { client }) {
    const request = { query: lines.CONSULTER_ELIGIBILITE_CHANGEMENT_UTILISATEUR, variables: { idContrat } };
    // Awaited here, unlike the other last queries, because an `Incomplete` has to be caught before
    // it reaches the caller.
    const eligible = await ask(
      client,
      request,
      (data) => data.consulterEligibiliteChangementUtilisateur?.eligible,
    );
    // Nobody changes a user on an answer that came with errors.
    if (eligible instanceof Incomplete) throw eligible.error;
    return eligible;
  },
};
