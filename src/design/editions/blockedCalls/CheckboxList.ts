import { RadioList } from '../../components/RadioList';
import { preset } from '../../preset';
import { renamed } from '../../renamed';

/** Check boxes stand as radios do. */
export const CheckboxList = renamed(preset(RadioList, { role: 'group' }), {}, 'CheckboxList');
