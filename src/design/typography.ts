import { members } from './members';
import { fonts, getColorStyle, type ColorToken } from './theme';

export const TextLevels = members('ONE', 'TWO', 'THREE', 'FOUR');
export type TextLevels = keyof typeof TextLevels;

export const TypographyAlign = {
  TEXT_CENTERED: 'has-text-centered',
  TEXT_JUSTIFIED: 'has-text-justified',
  TEXT_LEFT: 'has-text-left',
  TEXT_RIGHT: 'has-text-right',
} as const;
export type TypographyAlign = (typeof TypographyAlign)[keyof typeof TypographyAlign];

export const TypographyBold = {
  TEXT_WEIGHT_NORMAL: 'has-text-weight-normal',
  TEXT_WEIGHT_MEDIUM: 'has-text-weight-medium',
  TEXT_WEIGHT_SEMIBOLD: 'has-text-weight-semibold',
  TEXT_WEIGHT_BOLD: 'has-text-weight-bold',
} as const;
export type TypographyBold = (typeof TypographyBold)[keyof typeof TypographyBold];

export const TypographyColor = {
  TEXT_MAIN: 'has-text-main',
  TEXT_INFO: 'has-text-info',
  TEXT_SUCCESS: 'has-text-success',
  TEXT_WARNING: 'has-text-warning-dark',
  TEXT_ERROR: 'has-text-error',
  TEXT_DISABLED: 'has-text-disabled',
  TEXT_WHITE: 'has-text-white',
} as const;
export type TypographyColor = (typeof TypographyColor)[keyof typeof TypographyColor];

/** Each list is in the order of the tests: the first class found wins, wherever it stands in `typo`. */
const alignments = [
  ['has-text-centered', 'center'],
  ['has-text-left', 'left'],
  ['has-text-right', 'right'],
  ['has-text-justified', 'justify'],
] as const;

const families = [
  ['has-text-weight-normal', fonts.regular],
  ['has-text-weight-medium', fonts.medium],
  ['has-text-weight-semibold', fonts.bold],
  ['has-text-weight-bold', fonts.bold],
] as const;

const colors = [
  ['has-text-main', 'MAIN'],
  ['has-text-primary', 'PRIMARY'],
  ['has-text-secondary', 'SECONDARY'],
  ['has-text-info', 'INFO_TEXT'],
  ['has-text-tertiary', 'TERTIARY'],
  ['has-text-quaternary', 'SUCCESS'],
  ['has-text-success', 'SUCCESS'],
  // The palette's own warning and grey are too light to be read on white.
  ['has-text-warning', 'WARNING_TEXT'],
  ['has-text-warning-dark', 'WARNING_TEXT'],
  ['has-text-danger', 'DANGER'],
  ['has-text-error', 'ERROR'],
  // The labels of fields are written in it too, and the grey of disabled controls is too light to be read.
  ['has-text-disabled', 'FONT_PLACEHOLDER'],
  ['has-text-grey-dark', 'GREY_DARK'],
  ['has-text-grey', 'FONT_PLACEHOLDER'],
  ['has-text-grey-light', 'GREY_LIGHT'],
  ['has-text-grey-lighter', 'GREY_LIGHTER'],
  ['has-text-white', 'WHITE'],
] as const satisfies readonly (readonly [string, ColorToken])[];

export type TypographyClass =
  | (typeof alignments | typeof families | typeof colors)[number][0]
  // Feature packages name it; only the design system's web pages write in capitals for it.
  | 'has-text-uppercase';

/** One class, or several in any order; gaps, as conditions leave them, count for nothing. */
export type Typo = TypographyClass | readonly (TypographyClass | false | null | undefined)[];

function firstFound<Value>(table: readonly (readonly [string, Value])[], typo?: Typo): Value | undefined {
  if (!typo) return undefined;
  const classes: readonly unknown[] = typeof typo === 'string' ? [typo] : typo;
  return table.find(([name]) => classes.includes(name))?.[1];
}

export const setTypographyAlign = (typo?: Typo) => firstFound(alignments, typo) ?? 'left';

export const getTypographyBoldStyle = (typo?: Typo) => firstFound(families, typo) ?? fonts.regular;

export const setTypographyColor = (typo?: Typo, inverted = false) =>
  getColorStyle(firstFound(colors, typo) ?? (inverted ? 'WHITE' : 'FONT'));

/** Where a text stands in its parent: at the side to which its lines are aligned. */
export const selfAlign = (typo?: Typo) =>
  (({ left: 'flex-start', justify: 'flex-start', center: 'center', right: 'flex-end' }) as const)[
    setTypographyAlign(typo)
  ];
