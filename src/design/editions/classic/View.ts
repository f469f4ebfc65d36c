/*
 * The shared view, with its background set through `color`.
 */
import { View as Shared } from '../../components/View';
import { renamed } from '../../renamed';

export const View = renamed(Shared, { color: 'backgroundColor' });
