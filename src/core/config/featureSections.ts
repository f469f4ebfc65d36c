import type { AssistanceSectionDataType } from './enums';
import type { UriKey } from './tables/uri';

/** What the application adds to a notice of one kind. */
export interface NotificationSettings {
  /** A notice without an icon isn't shown. */
  icon?: string;
  /** Opens a window with details in place of the link. */
  modal?: boolean;
  /** May hold `{name}` placeholders. */
  link?: string;
  webviewTitle?: string;
  /** When a dated notice comes, and how long it stays. */
  secondsUntil?: { nextAppearance?: number; nextDisappearance?: number };
}

/** A way into a page of the shop. */
export interface ShoppingAccess {
  title: string;
  icon: string;
  uriKey: UriKey;
}

/** Titles and descriptions are the ends of wording keys. */
export interface AssistanceItem {
  link: UriKey;
  title?: string;
  description?: string;
  icon?: string;
  iconLeft?: string;
  cardType?: AssistanceSectionDataType;
  /** A link of the application that is opened in place of the page. */
  target?: string;
}

export interface AssistanceBlock {
  title?: string;
  data: AssistanceItem[];
}

export interface Association {
  idAssociation: string;
  'libelle-association': string;
  'description-courte': string;
  'description-longue': string;
  'logo-association': string;
}

/** Sections that features read. Each feature brings the content of its own. */
export interface FeatureSections {
  /** By the notices' wording keys. */
  notifications: Record<string, NotificationSettings>;
  /** Wording keys of notices, the most pressing one first. */
  notificationPrioritization: string[];
  shopping: { header: Record<'convergentOrder' | 'fixeOrder' | 'mobileOrder', ShoppingAccess[]> };
  splashMessage: string[];
  gigaGiftAssociations: { annee: { keyAnnee: number; 'liste-association': Association[] }[] };
  /** By kind of line. */
  assistance: Record<string, AssistanceBlock[]>;
}
