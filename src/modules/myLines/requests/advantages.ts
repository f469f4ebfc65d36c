/*
 * Collects the options and bonuses of a line: with one query for a plain box, and with several
 * joined ones for other lines. An answer can be an Incomplete, which holds a value together with
 * an error, so partial results travel through the same path as full ones until joinAnswers puts
 * them together.
 */
import { ask, Incomplete } from '@/core/gateway/ask';
import { OFFRES_ADDITIONNELLES } from '@/core/gateway/documents/contracts';
import { joinAnswers } from '@/core/gateway/joinAnswers';
import type { GraphClient } from '@/core/gateway/GraphClient';
import type { KnownContract } from '@/core/utils/contracts';
import { isKubo } from '@/core/utils/lineTypes';

import { CONSULTER_PRODUIT } from '../documents/catalogue';
import { CONSULTER_OPTIONS_FIXES, PARTENAIRE_PAIEMENT_FACTURES_OPERATEUR } from '../documents/partnerOptions';
import { advantageTypesOf, formattedData } from '../rules';
import type { OptionItem } from '../store/RecommandedOptionsStore';

type Answer<Value> = Promise<Value | Incomplete<Value>>;

/** What is behind a partner's service. */
const fetchConsultProduct = (client: GraphClient, gencod: string): Answer<OptionItem[]> =>
  ask(client, { query: CONSULTER_PRODUIT, variables: { gencod } }, ({ consulterProduit }) =>
    formattedData([consulterProduit]),
  );

/** The partners' services that a line pays for with the operator's invoice, in their order. */
async function fetchPartnerInvoicesOperator(client: GraphClient, idContrat: string): Answer<OptionItem[]> {
  const request = { query: PARTENAIRE_PAIEMENT_FACTURES_OPERATEUR, variables: { idContrat } };
  // Awaited before anything else, because the ids of the services to look up come from it.
  const held = await ask(
    client,
    request,
    (data) => data.partenairesPaiementFactureOperateur?.offresPartenairesDetenues ?? [],
  );
  // A partial list is still used: the services it does name are looked up, all at once.
  const products = (held instanceof Incomplete ? held.value : held).map(({ idOffre }) =>
    fetchConsultProduct(client, idOffre ?? ''),
  );
  // The first entry adds no items and only carries the error of a partial list into the joined
  // result. With a partial list of two services, joinAnswers gets an empty Incomplete followed by
  // two product answers.
  return joinAnswers([
    Promise.resolve(held instanceof Incomplete ? new Incomplete([], held.error) : []),
    ...products,
  ]);
}

const fetchAllFixRecommendedOptions = (client: GraphClient, noreference: string): Answer<OptionItem[]> =>
  ask(client, { query: CONSULTER_OPTIONS_FIXES, variables: { noreference } }, (data) =>
    formattedData(data.consulterOptionsFixes),
  );

function fetchAllMobileRecommendedOptions(
  client: GraphClient,
  contract: KnownContract,
): Answer<OptionItem[]> {
  const types = advantageTypesOf(contract);
  // With no type to show, no request is sent at all, not even the one for the partners' services.
  if (types.length === 0) return Promise.resolve([]);
  const request = { query: OFFRES_ADDITIONNELLES, variables: { idContrat: contract.id } };
  const offers = ask(client, request, (data) =>
    formattedData(data.offresAdditionnelles?.offresAdditionnelles).filter(({ typeOffre }) =>
      types.includes(typeOffre ?? ''),
    ),
  );
  // Both requests are under way before they are joined, and the partners' services are passed
  // first.
  return joinAnswers([fetchPartnerInvoicesOperator(client, contract.id), offers]);
}

/** The options and the bonuses that a line has beside its plan. One request that fails takes no other's with it. */
export const askAdvantages = (client: GraphClient, contract: KnownContract): Answer<OptionItem[]> =>
  isKubo(contract)
    ? fetchAllFixRecommendedOptions(client, contract.id)
    : fetchAllMobileRecommendedOptions(client, contract);
