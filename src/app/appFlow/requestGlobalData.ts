import { getGlobalQuery } from '@/core/gateway/documents/globalQuery';
import type { GlobalVariables } from '@/core/gateway/documents/globalQuery';
import type { GraphAnswer, GraphClient, GraphError } from '@/core/gateway/GraphClient';
import { readFlags } from '@/core/flags/flags';
import type { RootStore } from '@/core/stores';
import type { GlobalData } from '@/core/types/globalData';

interface GlobalAnswer {
  data?: GlobalData;
  error?: readonly GraphError[];
}

/** Somebody who signed no contract may still use those of others, which are asked for apart. */
async function addUsedContracts(
  data: GlobalData | undefined,
  ask: (variables: Partial<GlobalVariables>) => Promise<GraphAnswer<GlobalData>>,
): Promise<GraphAnswer<GlobalData>> {
  const person = data?.consulterPersonne;
  if (person?.contratsSignes) return { data };
  const { data: used, errors } = await ask({ isFetchUsedContracts: true });
  if (!person) return { data, errors };
  const contratsUtilises = used?.consulterPersonne?.contratsUtilises;
  return { data: { ...data, consulterPersonne: { ...person, contratsUtilises } }, errors };
}

/** Asks all that the application wants to know of a person in one request, and keeps the answer. */
export async function requestGlobalData(
  { authStore, distantConfigStore, globalDataStore, kaleon }: RootStore,
  client: GraphClient,
  idPerson: string,
): Promise<GlobalAnswer> {
  const query = getGlobalQuery(authStore.isCancelledCustomers);
  const ask = (variables: Partial<GlobalVariables>) =>
    client.query({ query, variables: { id: idPerson, ...variables } });

  const first = await ask(readFlags(distantConfigStore, ['ENABLE_QUILLON_CCC']));
  const { data, errors } = first.errors ? first : await addUsedContracts(first.data, ask);
  if (errors) {
    kaleon.traceError(errors);
    return { error: errors };
  }
  globalDataStore.setGlobalData(data);
  return { data };
}
