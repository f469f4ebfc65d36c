/*
 * Queries for partner invoices, fixed-line options and products, which differ in how they treat
 * errors. The first two trace them with `kaleon` and resolve all the same, while `askProducts`
 * rejects when an answer has errors and no data.
 */
import { AnswerError } from '@/core/gateway/ask';
import type { GraphClient } from '@/core/gateway/GraphClient';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import type { PartnerOffer } from '@/core/types/contract';
import { isNotNullNorUndefined } from '@/core/utils/values';

import { CONSULTER_PRODUIT } from '../documents/catalogue';
import { CONSULTER_OPTIONS_FIXES, PARTENAIRE_PAIEMENT_FACTURES_OPERATEUR } from '../documents/partnerOptions';
import type { FixOptions, PartnerInvoices } from '../store/RecommandedOptionsStore';
import type { Product } from '../types';

export async function askPartnerInvoices(
  client: GraphClient,
  idContrat: string,
  kaleon: KaleonHandler,
): Promise<PartnerInvoices | undefined> {
  const query = PARTENAIRE_PAIEMENT_FACTURES_OPERATEUR;
  const { data, errors } = await client.query({ query, variables: { idContrat } });
  if (errors) kaleon.traceError(errors, 'fetchPartnerInvoicesOperator from RecommandedOptionsStore');
  return data;
}

export async function askFixOptions(
  client: GraphClient,
  noreference: string,
  kaleon: KaleonHandler,
): Promise<FixOptions | undefined> {
  const { data, errors } = await client.query({ query: CONSULTER_OPTIONS_FIXES, variables: { noreference } });
  if (errors) kaleon.traceError(errors, 'fetchFixOptions from RecommandedOptionsStore');
  // Errors without the field give undefined, so a failure isn't mistaken for an answer. Without
  // errors the data passes as it is, even if the field is null.
  return errors && !data?.consulterOptionsFixes ? undefined : data;
}

/** What is behind partners' services, in their order. */
export async function askProducts(client: GraphClient, services: PartnerOffer[]): Promise<Product[]> {
  // `Promise.all` keeps the order of `services` whichever answer comes first, and one rejection
  // rejects the whole list.
  const products = await Promise.all(
    services.map(async ({ idOffre }) => {
      const variables = { gencod: idOffre ?? '' };
      const { data, errors } = await client.query({ query: CONSULTER_PRODUIT, variables });
      if (errors && !data) throw new AnswerError(errors);
      return data?.consulterProduit;
    }),
  );
  // Products that are null leave no gap, so positions may no longer match those in `services`.
  return products.filter(isNotNullNorUndefined);
}
