import { getConfigNotifications, getConfigParameter } from '@/core/config/appConfig';
import type { UrlData } from '@/core/config/urls';
import { TypeLine } from '@/core/enums';
import type { RootStore } from '@/core/stores';
import type { NotificationItem, NotificationState, VisibleNotification } from '@/core/types/notification';
import { transformMetaInfos } from '@/core/utils/metaInfos';
import { nationalize, nationalizeAndSpace } from '@/core/utils/phoneNumbers';

import * as kinds from './rules';

export interface NotificationList {
  items: NotificationItem[];
}

/** What a person did with their notices, by the notices' ids. */
export type NoticeStates = Record<string, NotificationState>;

const first = (notices: VisibleNotification[], count: number | null | undefined) =>
  notices.slice(0, count || 3);

/** The notices of a person, as each part of the application shows them. */
export abstract class VisibleNotices {
  /** Everything that there is, in order, also what isn't shown. */
  data: NotificationList | undefined = undefined;
  /** What each person did, by the person's id. It outlives a sign-out. */
  notifsState: Record<string, NoticeStates> = {};
  private person: string | null = null;
  /** Changes when a dated notice comes or goes, so that the lists are drawn up anew. */
  protected moment = 0;

  constructor(protected readonly rootStore: RootStore) {}

  /** Whose notices these are. */
  get personId(): string | null {
    return this.person;
  }

  set personId(id: string | null) {
    this.person = id;
  }

  get notificationsItems(): NotificationList | undefined {
    return this.data;
  }

  get notifsStateValue(): Record<string, NoticeStates> {
    return this.notifsState;
  }

  get notifications(): VisibleNotification[] {
    return (this.data?.items ?? []).filter(this.shouldNotificationAppear).map(this.describe);
  }

  get dashBoardNotifications(): VisibleNotification[] {
    const shown = this.notifications.filter(({ deleted, read, persist }) => (!deleted && !read) || persist);
    return first(shown, getConfigParameter('maximum_dashboard_notifications'));
  }

  get kuboNotifications(): VisibleNotification[] {
    const ofBoxes = this.unreadNotices.filter(({ lineType }) => lineType === TypeLine.FIXE);
    return first(ofBoxes, getConfigParameter('maximum_kubo_notifications'));
  }

  get mobileNetworkNotifications(): VisibleNotification[] {
    const wanted = getConfigParameter('mobileNetworkNotification') ?? [];
    const shown = this.unreadNotices.filter(({ keyWording }) => wanted.includes(keyWording));
    return first(shown, getConfigParameter('maximum_mobile_network_notifications'));
  }

  protected get unreadNotices(): VisibleNotification[] {
    return this.notifications.filter(({ deleted, read }) => !deleted && !read);
  }

  get hasNewNotifications(): boolean {
    return this.notifications.some((notice) => notice.new);
  }

  get offerBrindelNotification(): VisibleNotification[] {
    return this.notifications.filter(kinds.isOfferBrindelNotification);
  }

  get offerRepricingNotificationMobile(): VisibleNotification[] {
    return this.notifications.filter(kinds.isRepricingOfferNotificationMobile);
  }

  get offerRepricingNotificationFixe(): VisibleNotification[] {
    return this.notifications.filter(kinds.isRepricingOfferNotificationFixe);
  }

  get offerEvolutionNotification(): VisibleNotification[] {
    return [
      ...this.offerBrindelNotification,
      ...this.offerRepricingNotificationMobile,
      ...this.offerRepricingNotificationFixe,
    ];
  }

  get hasOfferEvolutionNotification(): boolean {
    return this.offerEvolutionNotification.length > 0;
  }

  get restitutionNotificationFixe(): VisibleNotification[] {
    return this.notifications.filter(kinds.isRestitutionNotificationFixe);
  }

  get uberizationNotification(): VisibleNotification | undefined {
    return this.notifications.find(kinds.isUberizationNotification);
  }

  get hasUberizationNotifications(): boolean {
    return this.uberizationNotification !== undefined;
  }

  shouldNotificationAppear(item: NotificationItem): boolean {
    const { id, keyWording, shortLabel } = item;
    if (!id || !keyWording || !shortLabel || !this.personId) return false;
    return !!this.settingsOf(item).icon && !this.stateOf(item).deleted;
  }

  shouldNotificationBeDeleted(appearance?: string, disappearance?: string): boolean {
    return kinds.shouldNotificationBeDeleted(appearance, disappearance);
  }

  /** What a notice's link is filled with. */
  getNotificationParams({ contractId, lineNumber, metaInfos }: NotificationItem): UrlData {
    const person = this.rootStore.globalDataStore.globalData?.consulterPersonne;
    const emails = person?.coordonneesContact?.emails ?? [];
    return {
      ...transformMetaInfos(metaInfos),
      contractId,
      email: emails.find((one) => one?.emailPrincipal && one.email)?.email ?? '',
      firstname: person?.prenom ?? '',
      id: contractId,
      lastname: person?.nom ?? '',
      lineNumber: nationalize(lineNumber ?? ''),
    };
  }

  /** What the signed-in person did, as far as anything was recorded. */
  protected get states(): NoticeStates | undefined {
    return this.personId ? this.notifsState[this.personId] : undefined;
  }

  protected stateOf({ id, keyWording }: NotificationItem): NotificationState {
    void this.moment;
    const recorded = this.states?.[id];
    const stays = !!recorded && !!getConfigParameter('persistedNotif')?.includes(keyWording);
    const state = kinds.stateNow(id, recorded);
    return { ...state, persist: state.persist || stays };
  }

  private settingsOf({ keyWording }: NotificationItem) {
    // The operator may change them from afar at any time.
    void this.rootStore.distantConfigStore.distantConfig;
    const settings = getConfigNotifications();
    return (Object.hasOwn(settings, keyWording) && settings[keyWording]) || {};
  }

  private describe(item: NotificationItem): VisibleNotification {
    return {
      ...item,
      lineNumber: nationalizeAndSpace(item.lineNumber ?? ''),
      ...this.stateOf(item),
      ...this.settingsOf(item),
      metaInfos: Array.isArray(item.metaInfos) ? item.metaInfos : [],
    };
  }
}
