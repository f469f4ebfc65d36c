import { through } from './types';
import type { Reachable } from './types';

/** The operator serves the page itself, so everything shares one origin. */
export const reachable: Reachable = through(globalThis.location?.origin ?? '');
