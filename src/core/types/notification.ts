import type { NotificationSettings } from '@/core/config/featureSections';
import type { MetaInfo } from '@/core/utils/metaInfos';

import type { Maybe } from './Answered';

/** Something that the operator tells the customer. */
export interface NotificationItem {
  id: string;
  /** The kind of notice. Settings, order and tags go by it. */
  keyWording: string;
  contractId?: Maybe<string>;
  lineNumber?: Maybe<string>;
  /** A member of `TypeLine`. */
  lineType?: Maybe<string>;
  /** What the notice's link is filled with. */
  metaInfos?: Maybe<MetaInfo<string>[]>;
  /** The long text and its title, for the window with details. */
  label?: Maybe<string>;
  title?: Maybe<string>;
  /** The text of lists and cards. */
  shortLabel?: Maybe<string>;
}

/** What a person did with a notice. */
export interface NotificationState {
  read: boolean;
  deleted: boolean;
  /** The person has not opened the list since the notice came. */
  new: boolean;
  /** It stays on the home screen when it was read, and can't be deleted. */
  persist: boolean;
  /** When a dated notice comes and goes, in the form of stored dates. */
  dates?: { nextAppearance?: string | undefined; nextDisappearance?: string | undefined };
  /** When it was read, in milliseconds; absent in records of older versions. */
  readAt?: number;
}

/** A notice as it is shown: the operator's, what the person did with it, and the settings of its kind. */
export interface VisibleNotification extends NotificationItem, NotificationState, NotificationSettings {
  lineNumber: string;
  metaInfos: MetaInfo<string>[];
}
