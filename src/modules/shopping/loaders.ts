/*
 * Imports the real loader only when a request first needs it.
 */
import type { Loader } from '@/core/gateway/Loader';

export const loadShopping: Loader = async (request) => (await import('./loadShopping')).loadShopping(request);
