import { Selector } from '../../components/Selector';
import { preset } from '../../preset';

/** Its pills fill the row. */
export const GrowingSelector = preset(Selector, { growing: true });
