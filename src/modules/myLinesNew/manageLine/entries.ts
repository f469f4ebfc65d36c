import type { UriKey } from '@/core/config/tables/uri';
import { getUrl } from '@/core/config/urls';
import type { UrlData } from '@/core/config/urls';
import { OpenURL } from '@/core/enums';
import type { RouteName } from '@/navigation/RouteParams';

import { manageText } from './wording.fr';

/** One row of a block of the screen where a line is managed. */
export interface ManageLineEntry {
  id: string;
  title: string;
  /** The row exists only while this holds. */
  actionDisplay: boolean;
  actionType: OpenURL | (() => void);
  /** A route's name or an address; empty beside a function. */
  actionLink: string;
  /** The route's parameters. */
  params?: object;
  categorieClic?: string;
  /** A press says who may do this, in place of doing it. */
  restrict?: boolean;
  /** Runs when the page that the entry opened is closed. */
  onClose?: () => void;
}

type Action = Pick<ManageLineEntry, 'actionType' | 'actionLink' | 'params'>;
export type EntryDraft = Action & Partial<Omit<ManageLineEntry, 'id'>>;

export const toPage = (key: UriKey, data?: UrlData): Action => ({
  actionType: OpenURL.WEBVIEW,
  actionLink: getUrl({ key, data }).url,
});

export const toOutside = (key: UriKey): Action => ({ ...toPage(key), actionType: OpenURL.OUTSIDE });

export const toRoute = (route: RouteName, params?: object): Action => ({
  actionType: OpenURL.NAVIGATE,
  actionLink: route,
  params,
});

/** A block's entries from their drafts by id. Unless a draft says otherwise, it is shown, and titled by its id. */
export const entriesOf = (
  texts: string,
  drafts: Record<string, EntryDraft>,
  categorieClic?: string,
): ManageLineEntry[] =>
  Object.entries(drafts).map(([id, draft]) => ({
    id,
    actionDisplay: true,
    categorieClic,
    ...draft,
    title: draft.title ?? manageText(`${texts}.${id}`),
  }));
