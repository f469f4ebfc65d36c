/*
 * Turns a style from outside content into one that the phone's views accept. Each style name is
 * tied to one reading, and `readBy` builds the reader from those pairs.
 */
import { measure, number, readBy, text } from './readings';
import type { Reading } from './readings';

/**
 * Zero, negative and unreadable values give undefined: a failed reading becomes NaN, and NaN > 0
 * is false. So "16" gives 16, and 0 gives nothing.
 */
const positive: Reading = (value) => (Number(number(value)) > 0 ? Number(value) : undefined);

/**
 * Spells out a style for the whole box and its four sides: `around('border', 'Width')` gives
 * `borderWidth borderTopWidth borderRightWidth` and so on, parted by spaces as the lists below
 * are.
 */
const around = (name: string, ending = '') =>
  ['', 'Top', 'Right', 'Bottom', 'Left'].map((side) => `${name}${side}${ending}`).join(' ');

/** The styles that content from outside may set. The phone passes over a text that it does not know in these. */
export const asStyle = readBy([
  [
    measure,
    `${around('margin')} marginHorizontal marginVertical ${around('padding')} paddingHorizontal paddingVertical
    bottom flexBasis height left maxHeight maxWidth minHeight minWidth right top width`,
  ],
  [
    number,
    `${around('border', 'Width')} borderBottomLeftRadius borderBottomRightRadius borderRadius borderTopLeftRadius
    borderTopRightRadius columnGap flex flexGrow flexShrink gap letterSpacing opacity rowGap zIndex`,
  ],
  [positive, 'aspectRatio fontSize lineHeight'],
  [
    text,
    `${around('border', 'Color')} alignContent alignItems alignSelf backgroundColor borderStyle color display
    flexDirection flexWrap fontFamily fontStyle fontWeight justifyContent overflow position textAlign
    textDecorationLine textTransform`,
  ],
]);
