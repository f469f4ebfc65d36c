/** The only addresses that the web view loads; all others are the system's. */
export const isWebPage = (url: string): boolean => /^https?:\/\//i.test(url);
