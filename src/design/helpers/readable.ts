import type { ColorToken } from '../theme';

/** The shade of a colour that can be read on white, and white on it: warnings are too light for that. */
export const readable = (color: ColorToken): ColorToken => (color === 'WARNING' ? 'WARNING_TEXT' : color);
