import roundHalfUp from 'lodash/round';

/** Rounds as people do: 1.005 gives 1.01, and a half goes away from zero on both sides of it. */
export const round = (value: number, decimals: number): number =>
  Math.sign(value) * roundHalfUp(Math.abs(value), decimals);

/** A quotient for gauges, where nothing out of nothing is nothing. */
export const safeDivision = (dividend: number, divisor: number): number =>
  divisor === 0 ? 0 : dividend / divisor;

/** Puts the space between the thousands of a written number: "5627,5" becomes "5 627,5". */
export const spaceThousands = (written: string | number): string =>
  String(written).replace(/\d+/, (whole) => whole.replace(/\B(?=(\d{3})+$)/g, '\u00a0'));
