import roundHalfUp from 'lodash/round';

/** Rounds as people do: 1.005 gives 1.01, and a half goes away from zero on both sides of it. */
export const round = (value: number, decimals: number): number =>
  Math.sign(value) * roundHalfUp(Math.abs(value), decimals);

/** A quotient for gauges, where nothing out of nothing is nothing. */
export const safeDivision = (dividend: number, divisor: number): number =>
  divisor === 0 ? 0 : dividend / divisor;
