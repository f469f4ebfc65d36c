/*
 * Presets the shared price with neutralStrike switched on.
 */
import { Price as Shared } from '../../components/Price';
import { preset } from '../../preset';

export const Price = preset(Shared, { neutralStrike: true });
