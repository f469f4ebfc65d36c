import { CONSULTER_CONTRAT } from '@/core/gateway/documents/contracts';
import { hasFailedField } from '@/core/gateway/failedItems';
import type { GraphClient, GraphError } from '@/core/gateway/GraphClient';
import { graphQlStatus, isGraphQLUp } from '@/core/services/isGraphQLUp';
import type { Contract } from '@/core/types/contract';
import { ERROR_AUTH_TYPE, errorAuth } from '@/core/utils/loginErrors';

import { SignInRefusal } from './SignInRefusal';

const { CONSULT_CONTRACT_ERROR, DEFAULT, ERROR_USER_PROSPECT, GRAPHQL_DOWN } = ERROR_AUTH_TYPE;

export interface CustomerContracts {
  contracts: Pick<Contract, 'id' | 'statut'>[];
  /** All that the person signed. False for what they only use, and for a list that lacks some. */
  areAllSigned: boolean;
}

interface Owner {
  idPerson: string;
  /** Not yet the session's. */
  accessToken: string;
  /** The phone knows contracts of theirs. */
  isKnownHolder?: boolean;
}

/** Nobody is let in while their data can't be asked for. */
export async function checkGateway(): Promise<void> {
  const { graphQLStatus } = await isGraphQLUp();
  if (graphQLStatus !== graphQlStatus.UP) throw new SignInRefusal({ subcode: GRAPHQL_DOWN, description: '' });
}

const unknown = (errors: readonly GraphError[]) =>
  new SignInRefusal({
    subcode: CONSULT_CONTRACT_ERROR,
    description: errorAuth(DEFAULT),
    detail: errors,
  });

async function ask(client: GraphClient, owner: Owner): Promise<CustomerContracts> {
  const { idPerson, accessToken, isKnownHolder } = owner;
  const context = { accessToken };
  const variables = { userId: idPerson };
  const signed = await client.query({ query: CONSULTER_CONTRAT, variables, context });
  const list = signed.data?.consulterContratsSignesPersonne;
  if (list?.items && !Array.isArray(list.items)) throw unknown([{ message: 'The contracts are no list' }]);
  if (list?.items || !signed.errors) {
    return { contracts: list?.items ?? [], areAllSigned: !hasFailedField(list, 'items') };
  }

  // Whoever signed nothing may still use a line.
  const used = await client.query({
    query: CONSULTER_CONTRAT,
    variables: { ...variables, isFetchUsedContracts: true },
    context,
  });
  if (used.errors) throw unknown(used.errors);
  const contracts = used.data?.consulterContratsUtilisesPersonne?.items ?? [];
  // The gateway also responds with errors about whoever signed nothing, but this person did.
  if (contracts.length === 0 && isKnownHolder) throw unknown(signed.errors);
  return { contracts, areAllSigned: false };
}

/** The contracts that make a person a customer. Refuses whoever has none. */
export async function readCustomerContracts(client: GraphClient, owner: Owner): Promise<CustomerContracts> {
  const answer = await ask(client, owner);
  if (answer.contracts.length === 0) throw new SignInRefusal({ subcode: ERROR_USER_PROSPECT });
  return answer;
}
