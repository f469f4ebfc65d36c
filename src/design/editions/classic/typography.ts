/**
 * Gives names to text classes and headline levels, as constant objects that come with types made
 * from their values.
 */
export const TypographyColor = {
  TEXT_PRIMARY: 'has-text-primary',
  TEXT_SECONDARY: 'has-text-secondary',
  TEXT_TERTIARY: 'has-text-tertiary',
  TEXT_QUATERNARY: 'has-text-quaternary',
  TEXT_INFO: 'has-text-info',
  TEXT_SUCCESS: 'has-text-success',
  TEXT_WARNING: 'has-text-warning',
  TEXT_DANGER: 'has-text-danger',
  TEXT_ERROR: 'has-text-error',
  TEXT_GREY_DARK: 'has-text-grey-dark',
  TEXT_GREY: 'has-text-grey',
  TEXT_GREY_LIGHT: 'has-text-grey-light',
  TEXT_GREY_LIGHTER: 'has-text-grey-lighter',
  TEXT_WHITE: 'has-text-white',
} as const;
/**
 * The union of the class strings, not of the keys: "has-text-primary" fits, "TEXT_PRIMARY" does
 * not.
 */
export type TypographyColor = (typeof TypographyColor)[keyof typeof TypographyColor];

/** Screens put it into `typo`; only web pages write in capitals for it. */
export const TypographyTransform = { TEXT_UPPERCASE: 'has-text-uppercase' } as const;

export const HeadlineLevel = { LEVEL1: 1, LEVEL2: 2, LEVEL3: 3, LEVEL4: 4, LEVEL5: 5 } as const;
/**
 * The numbers 1 to 5, so a plain 2 is as good as `HeadlineLevel.LEVEL2`.
 */
export type HeadlineLevel = (typeof HeadlineLevel)[keyof typeof HeadlineLevel];
