import type { UriKey } from '@/core/config/tables/uri';

export const webviewUri = {
  /** The help page about failures of the network. */
  NETWORK_FAILURE: 'panneReseau',
} as const satisfies Record<string, UriKey>;
