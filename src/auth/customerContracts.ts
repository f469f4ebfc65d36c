import { CONSULTER_CONTRAT } from '@/core/gateway/documents/contracts';
import type { GraphClient } from '@/core/gateway/GraphClient';
import { graphQlStatus, isGraphQLUp } from '@/core/services/isGraphQLUp';
import type { Contract } from '@/core/types/contract';
import { ERROR_AUTH_TYPE, errorAuth } from '@/core/utils/loginErrors';

import { SignInRefusal } from './SignInRefusal';

const { CONSULT_CONTRACT_ERROR, DEFAULT, ERROR_USER_PROSPECT, GRAPHQL_DOWN } = ERROR_AUTH_TYPE;

export interface CustomerContracts {
  contracts: Pick<Contract, 'id' | 'statut'>[];
  /** False for the contracts that a person uses without having signed them. */
  areSigned: boolean;
}

interface Owner {
  idPerson: string;
  /** Not yet the session's. */
  accessToken: string;
}

/** Nobody is let in while their data can't be asked for. */
export async function checkGateway(): Promise<void> {
  const { graphQLStatus } = await isGraphQLUp();
  if (graphQLStatus !== graphQlStatus.UP) throw new SignInRefusal({ subcode: GRAPHQL_DOWN, description: '' });
}

async function ask(client: GraphClient, { idPerson, accessToken }: Owner): Promise<CustomerContracts> {
  const context = { accessToken };
  const variables = { userId: idPerson };
  const signed = await client.query({ query: CONSULTER_CONTRAT, variables, context });
  const contracts = signed.data?.consulterContratsSignesPersonne?.items;
  if (contracts || !signed.errors) return { contracts: contracts ?? [], areSigned: true };

  // Whoever signed nothing may still use a line.
  const used = await client.query({
    query: CONSULTER_CONTRAT,
    variables: { ...variables, isFetchUsedContracts: true },
    context,
  });
  if (used.errors) {
    throw new SignInRefusal({
      subcode: CONSULT_CONTRACT_ERROR,
      description: errorAuth(DEFAULT),
      detail: used.errors,
    });
  }
  return { contracts: used.data?.consulterContratsUtilisesPersonne?.items ?? [], areSigned: false };
}

/** The contracts that make a person a customer. Refuses whoever has none. */
export async function readCustomerContracts(client: GraphClient, owner: Owner): Promise<CustomerContracts> {
  const answer = await ask(client, owner);
  if (answer.contracts.length === 0) throw new SignInRefusal({ subcode: ERROR_USER_PROSPECT });
  return answer;
}
