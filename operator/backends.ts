import type { Hono } from 'hono';

import { configuration } from './backends/configuration';
import { eventLog } from './backends/eventLog';
import { gateway } from './backends/gateway';
import type { Operator } from './operator';

/** Builds a back end's routes. It keeps its memory through `operator.remember`. */
export type Backend = (operator: Operator) => Hono;

/** Which back ends answer under which host of the application's settings. */
export const backends: Record<string, Backend[]> = {
  'api.valmorin.example': [gateway],
  'config.valmorin.example': [configuration],
  'log.valmorin.example': [eventLog],
};
