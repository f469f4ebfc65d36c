/*
 * Serves the provider's pages under its host, and passes on openCheckout.
 */
import type { Feature } from '../Feature';
import { provider } from './backend';
import { providerHost } from './checkouts';

export { openCheckout } from './checkouts';

export const cardProvider: Feature = { backends: { [providerHost]: [provider] } };
