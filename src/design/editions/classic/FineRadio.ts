import { preset } from '../../preset';
import { Radio } from './Radio';

/** With fine lines, and a label that shows the choice too. */
export const FineRadio = preset(Radio, { fine: true });
