import type { UriKey } from '@/core/config/tables/uri';
import type { UrlData } from '@/core/config/urls';
import type { TagFields } from '@/core/tags/pageVariables';
import type { WebviewParams } from '@/core/webview/WebviewParams';

/** What to open. A key of the configuration wins over an address. */
export interface PageParams extends Pick<
  WebviewParams,
  'body' | 'header' | 'jsonPrivacy' | 'method' | 'noExtra' | 'title'
> {
  uriKey?: UriKey;
  /** Fills the placeholders of the key's address. */
  uriParams?: UrlData;
  uri?: string;
}

export interface PageRequest {
  params: PageParams;
  /** The screen's own page tag, which is sent again when the page is closed. */
  pageParams?: TagFields;
  /** The tag of the press that opens the page. */
  tagParams?: { nomclic?: string; categorieclic?: string };
  handlerErrorPage?: WebviewParams['handlerErrorPage'];
  onClose?: () => void;
}
