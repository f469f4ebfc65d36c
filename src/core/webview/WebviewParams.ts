/** A page for the web view, and how to show it. What an opener leaves out stays absent. */
export interface WebviewParams {
  /** What the first load sends, when its method is POST. */
  body?: string;
  /** False asks for a fresh web view that keeps nothing. */
  cacheEnabled?: boolean;
  /** What the opener wants done when the page fails, by the kind of page. */
  handlerErrorPage?: Record<string, unknown>;
  /** Headers of the first load. */
  header?: Record<string, string>;
  /** The address goes through the help site's sign-on. */
  isAuthentSupport?: boolean;
  /** The customer's consents, as the page finds them in its storage. */
  jsonPrivacy?: string;
  method?: 'GET' | 'POST';
  /** The address came without what the operator's sites are usually told. */
  noExtra?: boolean;
  title?: string;
  /** Empty while there is no page. */
  uri: string;
  /** The part of a help-site address that shows that its sign-on is done. */
  supportTarget?: string;
  /** Kept for whoever reads the record; the store calls `sendTagWhenOnClose` alone. */
  onClose?: () => void;
  /** Called once, when the page is closed. */
  sendTagWhenOnClose?: () => void;
}

export const noPage = (): WebviewParams => ({
  body: '',
  cacheEnabled: true,
  handlerErrorPage: {},
  header: {},
  isAuthentSupport: false,
  jsonPrivacy: '',
  method: 'GET',
  noExtra: false,
  title: '',
  uri: '',
});
