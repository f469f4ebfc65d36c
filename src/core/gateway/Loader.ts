import type { IsLasting } from '@/core/session/SignOuts';
import type { RootStore } from '@/core/stores';
import type { GlobalData } from '@/core/types/globalData';

import { AnswerError } from './ask';
import type { Request } from './ask';
import type { Fetched } from './Fetched';
import type { GraphAnswer, GraphClient } from './GraphClient';
import type { GraphDocument } from './graphDocument';

/** What a feature loads a person's data with. */
export interface LoadRequest {
  stores: RootStore;
  idPerson: string;
  /** What the one request after the sign-in answered; absent when it failed. */
  globalData?: GlobalData | undefined;
  /** Rejects once the person has signed out, so that nothing of theirs is written any more. */
  client: GraphClient;
  /** Whether the person whom the global data is about is still there; a loader's code may arrive after they left. */
  isLasting?: IsLasting;
}

/** Fills a feature's stores. Resolves to whether there was anything; only a rejection counts as a failure. */
export type Loader = (request: LoadRequest) => Promise<boolean>;

/** A feature's share of the global data or, when that holds none or is outdated, what the gateway answers. */
export async function takeOrAsk<Data, Variables>(
  { client, globalData, isLasting, stores }: LoadRequest,
  query: GraphDocument<Data, Variables>,
  variables: NoInfer<Variables>,
): Promise<GraphAnswer<Data>> {
  const { extractQueryData } = await import('./extractQueryData');
  if (isLasting && !isLasting()) throw new Error('The global data was read after the sign-out');
  const data = globalData && !stores.globalDataStore.isOutdated && extractQueryData(globalData, query);
  return data ? { data } : client.query({ query, variables });
}

/** A response with errors is the entry's own failure; only a request without any response fails the loader too. */
export function throwIfUnanswered({ error }: { error: unknown }): void {
  if (error instanceof Error && !(error instanceof AnswerError)) throw error;
}

/** The whole of a loader that fills one entry. Rejects, like every loader, when no response came. */
export async function loadInto<Value>(
  { isLasting }: LoadRequest,
  entry: Fetched<Value>,
  request: Request<Value>,
): Promise<boolean> {
  if (isLasting?.() === false) return false;
  const isLoaded = await entry.reload(request);
  throwIfUnanswered(entry);
  return isLoaded;
}
