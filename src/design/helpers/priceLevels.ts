interface PriceLook {
  size: number;
  /** The size of a former price beside it. */
  struck: number;
  gap: number;
  /** The two ways in which the line through a former price lies, in degrees. */
  slope: number;
  steepSlope: number;
}

const standard: PriceLook = { size: 44, struck: 20, gap: 4, slope: -15, steepSlope: -20 };

const looks = new Map<number, PriceLook>([
  [1, { size: 64, struck: 44, gap: 4, slope: -15, steepSlope: -17 }],
  [2, { size: 56, struck: 32, gap: 4, slope: -16, steepSlope: -18 }],
  [3, { size: 44, struck: 28, gap: 4, slope: -16, steepSlope: -20 }],
  [4, { size: 32, struck: 24, gap: 4, slope: -16, steepSlope: -18 }],
  [5, { size: 28, struck: 20, gap: 2, slope: -18, steepSlope: -18 }],
  [6, { size: 24, struck: 20, gap: 2, slope: -19, steepSlope: -22 }],
  [7, { size: 20, struck: 20, gap: 2, slope: -18, steepSlope: -22 }],
]);

/** The look of a level from 1 to 7, be it a number or its text. */
export const priceLook = (level?: number | string) => looks.get(Number(level)) ?? standard;
