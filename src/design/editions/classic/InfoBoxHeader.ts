/*
 * Presets the shared box header to INFO and to `across`.
 */
import { BoxHeader } from '../../components/BoxHeader';
import { preset } from '../../preset';

export const InfoBoxHeader = preset(BoxHeader, { color: 'INFO', across: true });
