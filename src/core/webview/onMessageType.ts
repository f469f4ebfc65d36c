/** What the application's own scripts tell it from inside a page. No page posts such texts for itself. */
export enum onMessageType {
  /** The customer touched the page. */
  USER_INTERACTION = 'ardex:touched',
  /** The customer sent what they had entered in the page. */
  FORM_SENT = 'ardex:sent',
  /** The page has nothing to go back to. */
  CLOSE_WEBVIEW = 'ardex:close',
  /** Its server failed, and said nothing. */
  EMPTY = 'ardex:empty',
  /** A script of ours failed. */
  CRASH = 'ardex:crash',
}
