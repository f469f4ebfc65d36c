import { behind, through } from './types';
import type { Reachable } from './types';

/** The operator serves the page itself, so everything shares one origin. */
const operator = globalThis.location?.origin ?? '';

export const reachable: Reachable = through(operator);
export const original: Reachable = behind(operator);
