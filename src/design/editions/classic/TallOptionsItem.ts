import { OptionsItem } from '../../components/Options';
import { preset } from '../../preset';

/** Items whose icon stands above the label are equally high. */
export const TallOptionsItem = preset(OptionsItem, { multilineHeight: 100 });
