/*
 * Offers the shared row as `RowItem`, with no property renamed.
 */
import { Row } from '../../components/Rows';
import { renamed } from '../../renamed';

export const RowItem = renamed(Row, {}, 'RowItem');
