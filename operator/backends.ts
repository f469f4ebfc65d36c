import type { Hono } from 'hono';

import { account } from './backends/account';
import { configuration } from './backends/configuration';
import { accounts, openGateway } from './backends/developmentMachine';
import { eventLog } from './backends/eventLog';
import { gateway } from './backends/gateway';
import { push } from './backends/push';
import { signOn } from './backends/signOn';
import type { Operator } from './operator';

/** Builds a back end's routes. It keeps its memory through `operator.remember`. */
export type Backend = (operator: Operator) => Hono;

/** Which back ends answer under which host of the application's settings. */
export const backends: Record<string, Backend[]> = {
  'account.valmorin.example': [account],
  'api.valmorin.example': [gateway, push],
  'config.valmorin.example': [configuration],
  'local.valmorin.example': [accounts, openGateway],
  'log.valmorin.example': [eventLog],
  'sso.valmorin.example': [signOn],
};
