/**
 * The system's browser, shown above the application. It has its own cookies: whoever signed in there is
 * known there again, whatever the application and its web pages forget.
 */
export interface InAppBrowser {
  isAvailable(): Promise<boolean>;
  /** Settles when the person has closed the page. */
  open(url: string): Promise<void>;
  /**
   * Shows a page until it leads to an address that begins with `redirectUrl`, and returns that address whole;
   * null when the person closes the browser before. No other part of the application hears of the address.
   */
  openSession(url: string, redirectUrl: string, options?: { isPrivate?: boolean }): Promise<string | null>;
  close(): void;
}
