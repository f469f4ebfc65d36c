let count = 0;

/**
 * Phones keep the application in memory for weeks, and renew the session whenever the customer comes back. So each
 * renewal counts as a start, for what is loaded once per start.
 */
export const starts = {
  get latest(): number {
    return count;
  },

  begin(): void {
    count += 1;
  },
};
