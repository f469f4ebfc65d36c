/*
 * Makes two free-content components, each created with its own name.
 */
import { freeContent } from './freeContent';

export const PricingTable = freeContent('PricingTable');
export const PricingTableExtra = freeContent('PricingTableExtra');
