/** The steps of empty space, in points. */
export enum SpacerSize {
  ZERO = 0,
  ONE = 4,
  TWO = 8,
  THREE = 12,
  FOUR = 16,
  FIVE = 24,
  SIX = 32,
  SEVEN = 40,
  EIGHT = 48,
  NINE = 56,
  TEN = 64,
}

/** The steps of space between columns or rows, in points. */
export enum GapSize {
  ONE = 4,
  TWO = 8,
  THREE = 16,
  FOUR = 24,
}

/** The margin around the blocks of a page. */
export const pageMargin = 24;
