import { preset } from '../../preset';
import { AutoComplete } from './AutoComplete';

/** Suggests everything again when its field is emptied. */
export const EagerAutoComplete = preset(AutoComplete, { eager: true }) as typeof AutoComplete;
