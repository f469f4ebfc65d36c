import { ask, Incomplete } from '@/core/gateway/ask';
import { OFFRES_ADDITIONNELLES } from '@/core/gateway/documents/contracts';
import { joinAnswers } from '@/core/gateway/joinAnswers';
import type { GraphClient } from '@/core/gateway/GraphClient';
import type { KnownContract } from '@/core/utils/contracts';
import { isKubo } from '@/core/utils/lineTypes';

import { CONSULTER_PRODUIT } from '../documents/catalogue';
import { CONSULTER_OPTIONS_FIXES, PARTENAIRE_PAIEMENT_FACTURES_OPERATEUR } from '../documents/partnerOptions';
import { advantageTypesOf } from '../rules';
import type { OptionItem } from '../store/RecommandedOptionsStore';

type Answer<Value> = Promise<Value | Incomplete<Value>>;

/** What is behind the partners' services that a line pays for with the operator's invoice, in their order. */
async function askServices(client: GraphClient, idContrat: string): Answer<OptionItem[]> {
  const request = { query: PARTENAIRE_PAIEMENT_FACTURES_OPERATEUR, variables: { idContrat } };
  const held = await ask(
    client,
    request,
    (data) => data.partenairesPaiementFactureOperateur?.offresPartenairesDetenues ?? [],
  );
  const products = (held instanceof Incomplete ? held.value : held).map(({ idOffre }) =>
    ask(
      client,
      { query: CONSULTER_PRODUIT, variables: { gencod: idOffre ?? '' } },
      ({ consulterProduit: product }) =>
        product ? [{ idOffre: product.idProduit, libelleCommercial: product.libelle }] : [],
    ),
  );
  return joinAnswers([
    Promise.resolve(held instanceof Incomplete ? new Incomplete([], held.error) : []),
    ...products,
  ]);
}

/** The options and the bonuses that a line has beside its plan. One request that fails takes no other's with it. */
export async function askAdvantages(client: GraphClient, contract: KnownContract): Answer<OptionItem[]> {
  const { id } = contract;
  if (isKubo(contract)) {
    const request = { query: CONSULTER_OPTIONS_FIXES, variables: { noreference: id } };
    return ask(client, request, (data) => data.consulterOptionsFixes ?? []);
  }
  const types = advantageTypesOf(contract);
  if (types.length === 0) return [];
  const request = { query: OFFRES_ADDITIONNELLES, variables: { idContrat: id } };
  const offers = ask(client, request, (data) =>
    (data.offresAdditionnelles?.offresAdditionnelles ?? []).filter(({ typeOffre }) =>
      types.includes(typeOffre ?? ''),
    ),
  );
  return joinAnswers<OptionItem>([askServices(client, id), offers]);
}
