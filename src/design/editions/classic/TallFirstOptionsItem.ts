import { preset } from '../../preset';
import { FirstOptionsItem } from './FirstOptionsItem';

/** Items whose icon stands above the label are equally high. */
export const TallFirstOptionsItem = preset(FirstOptionsItem, { multilineHeight: 100 });
