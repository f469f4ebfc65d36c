import { buildSettings } from '@/core/config/buildSettings';
import { createGraphClient } from '@/core/gateway/createGraphClient';
import type { GraphClient } from '@/core/gateway/GraphClient';
import { graphqlLinks } from '@/core/gateway/graphqlLinks';
import { whileLasting } from '@/core/gateway/whileLasting';
import { packageSession } from '@/core/session/packageSession';

import type { DataConfig, GraphConfig } from './types';

/** How a package introduces itself to the gateway. */
export interface PackageManifest {
  /** Also its tracker id, when neither the host nor the build gives one. */
  name: string;
  process: string;
  scope: string;
  /** It sends its own source and tracker id, whatever the host gives. */
  ignoresHostHeaders?: boolean;
}

function headersOf({ name, process, scope, ignoresHostHeaders }: PackageManifest, config: GraphConfig) {
  const { headers, xTrackerId }: Partial<GraphConfig> = ignoresHostHeaders ? {} : config;
  return {
    'X-Graphql-Scope': buildSettings.X_GRAPHQL_SCOPE || scope,
    'X-Source': buildSettings.X_SOURCE || headers?.xSource || 'ARDEX',
    'X-Process': buildSettings.X_PROCESS || process,
    Authorization: `Bearer ${config.accessToken}`,
    TrackerId: xTrackerId || headers?.xTrackerId || buildSettings.TRACKER_ID || name,
  };
}

/** It has no retry link: whatever the kind of its document, an order is sent once. */
function getClient(manifest: PackageManifest, config: GraphConfig | undefined): GraphClient {
  if (!config) throw new Error("Can't setup client, needs one custom client or config.");
  const client = createGraphClient([graphqlLinks.timeoutLink, graphqlLinks.httpTo(() => config.host)]);
  return {
    query({ context, ...request }) {
      const send = (accessToken: string) =>
        client.query({
          ...request,
          context: { headers: { ...headersOf(manifest, { ...config, accessToken }), ...context?.headers } },
        });
      return config.sendWithToken?.(send) ?? send(config.accessToken);
    },
  };
}

/** A client that serves until the next sign-out. It reads the token for each request. */
export function createClient(manifest: PackageManifest, { customClient, config }: DataConfig): GraphClient {
  const isLasting = packageSession.watch();
  return whileLasting(customClient ?? getClient(manifest, config), () => isLasting);
}
