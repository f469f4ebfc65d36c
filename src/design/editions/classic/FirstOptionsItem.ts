import { OptionsItem } from '../../components/Options';
import { preset } from '../../preset';

/** Tells whether it is the first of its group to be chosen. */
export const FirstOptionsItem = preset(OptionsItem, { reportsFirst: true });
