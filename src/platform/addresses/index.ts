/*
 * Leads addresses through the local operator when the environment names one; without one, both
 * directions return the address unchanged.
 */
import { behind, through } from './types';
import type { Reachable } from './types';

const operator = process.env.EXPO_PUBLIC_LOCAL_OPERATOR;

export const reachable: Reachable = operator ? through(operator) : (url) => url;
export const original: Reachable = operator ? behind(operator) : (url) => url;
