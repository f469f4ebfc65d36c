/*
 * Sends the account's queries and cuts each answer down to the part its caller needs. Apart from
 * the person and the identity, they go through `ask` with a function that picks the value out of
 * the data. What this function returns matters: an empty list is an answer with nothing in it,
 * while `undefined` stands for no answer.
 */
import { AnswerError, ask, readAnswer } from '@/core/gateway/ask';
import { hasFailedField } from '@/core/gateway/failedItems';
import type { GraphClient } from '@/core/gateway/GraphClient';
import { takeOrAsk } from '@/core/gateway/Loader';
import type { LoadRequest } from '@/core/gateway/Loader';
import type { Answered, Maybe } from '@/core/types/Answered';

import * as documents from './documents';
import { withSignedContract } from './rules';
import type { Identity } from './types';

/**
 * `takeOrAsk` may supply data that is already there instead of sending the query; `readAnswer`
 * reads both in the same way.
 */
export const askAccount = async (request: LoadRequest) =>
  readAnswer(
    await takeOrAsk(request, documents.ACCOUNT, { id: request.idPerson }),
    (data) => data.consulterPersonne,
  );

/** Rejects unless all of it came: what failed must not take the place of what was known. */
export async function askIdentity(client: GraphClient, id: string): Promise<Identity> {
  const { data, errors } = await client.query({ query: documents.CIVILITY, variables: { id } });
  // An answer can carry data and errors together. One error is enough to reject, even if a person
  // came with it, so no half-filled identity gets through; an empty `errors` list counts as none.
  if (errors?.length || !data?.consulterPersonne) throw new AnswerError(errors);
  return data.consulterPersonne;
}

/**
 * A missing person or list becomes `[]`, so callers get a list without addresses and not an absent
 * value.
 */
export const askAddresses = (client: GraphClient, id: string) =>
  ask(
    client,
    { query: documents.ADDRESS, variables: { id } },
    (data) => data.consulterComptesFacturationPersonne?.items ?? [],
  );

export const askPapers = (client: GraphClient, id: string) =>
  ask(client, { query: documents.GET_CONTRACT_DOCUMENTS, variables: { id } }, ({ consulterPersonne }) => {
    // No person means no answer, whereas a person without documents or orders gives two empty
    // lists, which is a valid one.
    if (!consulterPersonne) return undefined;
    // Makes the signed contract one of the orders before anybody reads them. For a document of
    // type `CONTRAT_TKO` with the id `signed`, the orders then hold one with the id `signed`,
    // after the others.
    return withSignedContract({
      documents: consulterPersonne.rechercherDocuments?.documents ?? [],
      orders: consulterPersonne.commandesCommerciales?.items ?? [],
    });
  });

/** Null when it failed: then what was known stays. */
function eligibilityIn<Name extends string>(
  data: { [name in Name]?: Maybe<Answered<{ eligible: boolean }>> },
  name: Name,
): boolean | null {
  // The failure may lie on the whole field or only on the `eligible` inside it, so both levels are
  // checked.
  const hasFailed = hasFailedField(data, name) || hasFailedField(data[name], 'eligible');
  // Keeps a failure apart from a refusal: a field that is absent without having failed gives
  // `false`, a failed one `null`.
  return hasFailed ? null : (data[name]?.eligible ?? false);
}

export const askNumberEligibility = (client: GraphClient, id: string) =>
  ask(
    client,
    { query: documents.CONSULTER_ELIGIBILITE_CHANGEMENT_NUMERO_CONTACT, variables: { id } },
    (data) => eligibilityIn(data, 'consulterEligibiliteChangementCoordonneesNumeroContact'),
  );

/**
 * This query calls its variable `idPersonne`, where the one for the number uses `id`. The
 * shorthand takes the name from the parameter, so renaming the parameter would change the variable
 * sent.
 */
export const askMailEligibility = (client: GraphClient, idPersonne: string) =>
  ask(
    client,
    { query: documents.CONSULTER_ELIGIBILITE_CHANGEMENT_COORDONNEES_MAIL, variables: { idPersonne } },
    (data) => eligibilityIn(data, 'consulterEligibiliteChangementCoordonneesMailContact'),
  );

/**
 * `&&` lets a missing person through as it is, while a person without signed contracts gives `[]`,
 * so the two cases stay apart.
 */
export const askMeansOfPayment = (client: GraphClient, userId: string) =>
  ask(
    client,
    { query: documents.MEANS_OF_PAYMENT, variables: { userId } },
    ({ consulterPersonne }) => consulterPersonne && (consulterPersonne.contratsSignes?.items ?? []),
  );

/** Without an address the link leads nowhere, which is a failure. */
export const askWalletLink = (client: GraphClient, userId: string) =>
  ask(client, { query: documents.CB_WALLET, variables: { userId } }, (data) => {
    const link = data.consulterPersonne?.recupererLienPortefeuilleCB;
    // `urlPage` is set again, to the same value, for its type: after the test TypeScript knows it
    // as a string that is present, which the spread alone wouldn't carry over.
    return link?.urlPage ? { ...link, urlPage: link.urlPage } : undefined;
  });
