import { preset } from '../../preset';
import { Checkbox } from './Checkbox';

/** With fine lines, and a label that shows the choice too. */
export const FineCheckbox = preset(Checkbox, { fine: true });
