import { members } from '../members';
import { getColorStyle, type ColorToken } from '../theme';

export const VariantState = members('MAIN', 'ACCENT', 'INFO');
export type VariantState = keyof typeof VariantState;

const colors = new Map<string, ColorToken>([
  ['PRIMARY', 'MAIN'],
  ['MAIN', 'MAIN'],
  ['ACCENT', 'ACCENT'],
  ['SECONDARY', 'MAIN_FADE'],
  ['INFO', 'INFO'],
]);

/** The colour of a variant of badges, stickers and buttons. */
export const getVariantStyle = (variant?: string) => getColorStyle(colors.get(variant ?? ''));
