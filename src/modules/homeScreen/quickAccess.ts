import { getFeatureFlag } from '@/core/config/appConfig';
import type { ToggleName } from '@/core/config/tables/flag';
import type { UriKey } from '@/core/config/tables/uri';
import type { UrlData } from '@/core/config/urls';
import type { ContractType, OpenURL } from '@/core/enums';
import { DraggableList } from '@/core/enums';
import { isNotDragListSeparator, isSeparatorQuickAccess } from '@/core/utils/quickAccess';

/** A place in somebody's list of shortcuts: shown ones first, then the separator, then hidden ones. */
export interface QuickAccess {
  key: number;
  type: DraggableList;
}

/** What a press on a shortcut does. */
export interface Redirection {
  openUrl: OpenURL;
  /** A page by its key, or a ready address. */
  urlParams?: { title: string; uriKey?: UriKey; uriParams?: UrlData; uri?: string };
  /** A screen by the name of its route. */
  nativeRoute?: { uriKey: string };
  /** What it does instead as long as a remote toggle is on. */
  optional?: Redirection & { toggleName: ToggleName };
}

/** What a shortcut is, by its key. Of all entries, the separator alone has a type. */
export interface QuickAccessEntry {
  key: number;
  contractType: ContractType;
  type?: DraggableList;
  icon?: { color: string; iconName: string; tag: { name: string }; title: string };
  redirection?: Redirection;
}

/** Which shortcuts there are, and how they stand for somebody who has not put them in order. */
interface QuickAccessCatalogue {
  defaultQuickAccess(): Promise<QuickAccessEntry[]>;
  defaultQuickAccessKey(): QuickAccess[];
}

function defaultQuickAccessKey(): QuickAccess[] {
  const { ACTIVATE, INACTIVE, SEPARATOR } = DraggableList;
  const shown = getFeatureFlag('mobileNetwork') ? [8, 9, 1, 0] : [8, 1, 0];
  return [
    ...shown.map((key) => ({ key, type: ACTIVATE })),
    { key: 2, type: SEPARATOR },
    ...[3, 4, 5, 6, 7].map((key) => ({ key, type: INACTIVE })),
  ];
}

export const quickAccessCatalogue: QuickAccessCatalogue = {
  // Nobody sees a shortcut before the sign-in.
  defaultQuickAccess: async () => (await import('./defaultQuickAccess')).defaultQuickAccess(),
  defaultQuickAccessKey,
};

/** The shortcuts of a list as the catalogue describes them. Those that it no longer has are left out. */
export const describe = (list: QuickAccess[], catalogue: QuickAccessEntry[]): QuickAccessEntry[] =>
  list.flatMap(({ key, type }) =>
    catalogue
      .filter((entry) => entry.key === key && isSeparatorQuickAccess(entry) !== isNotDragListSeparator(type))
      .map((entry) => ({ ...entry, type })),
  );

const has = (list: QuickAccess[], { key }: QuickAccess) => list.some((entry) => entry.key === key);

/**
 * Drops the shortcuts that are gone from a list, and puts new ones first among those shown or hidden. Returns
 * nothing for a list without separator, which nobody has put in order yet.
 */
export function withDefaults(list: QuickAccess[], defaults: QuickAccess[]): QuickAccess[] | undefined {
  const kept = list.filter((entry) => has(defaults, entry));
  const added = defaults.filter((entry) => !has(list, entry));
  const separator = kept.find(({ type }) => type === DraggableList.SEPARATOR);
  const ofType = (wanted: DraggableList) => [...added, ...kept].filter(({ type }) => type === wanted);
  return separator && [...ofType(DraggableList.ACTIVATE), separator, ...ofType(DraggableList.INACTIVE)];
}

/** The shortcut to the mails of a box. */
const mailKey = 8;

export const withMail = (list: QuickAccess[]): QuickAccess[] => {
  const mail = { key: mailKey, type: DraggableList.ACTIVATE };
  return has(list, mail) ? list : [mail, ...list];
};
