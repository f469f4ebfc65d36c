import clamp from 'lodash/clamp';

/** A share from 0 to 100; what is missing or no number counts as none. */
export const percentage = (value?: number) => clamp(value || 0, 0, 100);
