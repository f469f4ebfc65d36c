/** For what tells how something ended: a screen reader says it as soon as it appears, or changes. */
export const spoken = { role: 'alert', 'aria-live': 'polite' } as const;
