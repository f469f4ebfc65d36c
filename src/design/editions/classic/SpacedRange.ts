import { Range } from '../../components/Range';
import { preset } from '../../preset';

/** With a blank between a value and its unit. */
export const SpacedRange = preset(Range, { spaced: true });
