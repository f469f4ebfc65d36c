import type { GraphAnswer, GraphClient, GraphContext } from '@/core/gateway/GraphClient';
import type { GraphDocument } from '@/core/gateway/graphDocument';
import { packageSession } from '@/core/session/packageSession';

import { createClient } from './createClient';
import type { PackageManifest } from './createClient';
import type { DataConfig } from './types';

/** What the stores and API functions of one package share. Each package has its own. */
export interface PackageKit {
  /** Sends through the client of the latest mounting, so a store that outlives its mounting gets the new token. */
  client: GraphClient;
  /** Makes an API function of a document. */
  resolver: <Data, Variables>(
    document: GraphDocument<Data, Variables>,
  ) => (variables: Variables, context?: GraphContext) => Promise<GraphAnswer<Data>>;
  /** Builds a client, makes it the latest, and returns it. */
  setupGraphQl: (dataConfig: DataConfig) => GraphClient;
  setupREST: (rest: DataConfig['rest']) => void;
  /** A link of the operator's back end as an address; "" without a link. */
  getURI: (link: string | null | undefined) => string;
}

export function createPackageKit(manifest: PackageManifest): PackageKit {
  let latest: GraphClient | undefined;
  let restHost = '';
  packageSession.onEnd(() => (latest = undefined));

  const client: GraphClient = {
    query: (request) => latest?.query(request) ?? Promise.reject(new Error(`${manifest.name} has no client`)),
  };

  return {
    client,
    resolver: (query) => (variables, context) => client.query({ query, variables, context }),
    setupGraphQl: (dataConfig) => (latest = createClient(manifest, dataConfig)),
    setupREST(rest) {
      if (rest?.config) restHost = rest.config.host;
    },
    getURI(link) {
      if (!link || /^https?:/.test(link)) return link ?? '';
      return `${restHost.replace(/\/$/, '')}/${link.replace(/^\//, '')}`;
    },
  };
}
