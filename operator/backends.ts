import type { Hono } from 'hono';

import { account } from './backends/account';
import { configuration } from './backends/configuration';
import { accounts, openGateway } from './backends/developmentMachine';
import { documents } from './backends/documents';
import { eventLog } from './backends/eventLog';
import { gateway } from './backends/gateway';
import { invoices } from './backends/invoices';
import { push } from './backends/push';
import { signOn } from './backends/signOn';
import { helpSignOn, website } from './backends/website';
import { features } from './features';
import type { Operator } from './operator';

/** Builds a back end's routes on a host. It keeps its memory through `operator.remember`. */
export type Backend = (operator: Operator, host: string) => Hono;

/** Which back ends answer under which host of the application's settings. */
export const backends: Record<string, Backend[]> = {
  'account.valmorin.example': [account, website],
  'api.valmorin.example': [gateway, invoices, documents, push],
  'config.valmorin.example': [configuration],
  'content.valmorin.example': [website],
  'help.valmorin.example': [helpSignOn, website],
  'local.valmorin.example': [accounts, openGateway, website],
  'log.valmorin.example': [eventLog],
  'services.valmorin.example': [website],
  'sso.valmorin.example': [signOn],
  'www.valmorin.example': [website],
};

// Those of features come first: the website answers every path of its hosts.
for (const [host, added] of features.flatMap((feature) => Object.entries(feature.backends ?? {}))) {
  backends[host] = [...added, ...(backends[host] ?? [])];
}
