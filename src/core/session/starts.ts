/**
 * Phones keep the application in memory for weeks, and renew the session whenever the customer comes back. So each
 * renewal counts as a start, for what is loaded once per start.
 */
export const starts = {
  latest: 0,

  begin(): void {
    this.latest += 1;
  },
};
