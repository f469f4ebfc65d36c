/**
 * A screen reader says what stands in this view as soon as it appears, or changes. Android gets no view for what only
 * lays out its children, unless it is told to keep it.
 */
export const live = { 'aria-live': 'polite', collapsable: false } as const;

/** For what tells how something ended. */
export const spoken = { role: 'alert', ...live } as const;
