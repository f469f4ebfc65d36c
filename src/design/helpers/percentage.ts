import clamp from 'lodash/clamp';

/** A share from 0 to 100; what is missing or no number counts as none. */
export const percentage = (value?: number) => clamp(Number(value) || 0, 0, 100);

/** What a bar or a ring says of its share to those who do not see it. */
export const sayShare = (share: number) =>
  ({
    role: 'progressbar',
    // Unless its caller says what it measures.
    accessibilityLabel: 'Progression',
    'aria-valuemin': 0,
    'aria-valuemax': 100,
    'aria-valuenow': Math.round(share),
  }) as const;
