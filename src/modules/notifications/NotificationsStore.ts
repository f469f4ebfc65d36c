import { makeAutoObservable } from 'mobx';

import { getConfigNotifications, getConfigParameter } from '@/core/config/appConfig';
import type { UrlData } from '@/core/config/urls';
import { TypeLine } from '@/core/enums';
import { Fetched } from '@/core/gateway/Fetched';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import type { RootStore } from '@/core/stores';
import type { NotificationItem, VisibleNotification } from '@/core/types/notification';
import { handOn } from '@/core/utils/handOn';
import { transformMetaInfos } from '@/core/utils/metaInfos';
import { nationalize, nationalizeAndSpace } from '@/core/utils/phoneNumbers';

import { NoticeRecords } from './NoticeRecords';
import { NoticeSource } from './NoticeSource';
import type { NotificationList } from './NoticeSource';
import * as kinds from './rules';

declare module '@/core/stores' {
  interface Stores {
    notificationsStore: ReturnType<typeof createNotificationsStore>;
  }
}

const first = (notices: VisibleNotification[], count: number | null | undefined) =>
  notices.slice(0, count || 3);

/** The notification centre: what the operator and the application tell the person who is signed in. */
export class NotificationsStore {
  static readonly persisted = ['notifsState'];

  /** Everything that there is, in order, also what isn't shown. */
  readonly list: Fetched<NotificationList>;
  /** What people did with their notices. */
  readonly records: NoticeRecords;
  readonly source: NoticeSource;
  /** Whose notices these are. */
  personId: string | null = null;

  constructor(
    private readonly rootStore: RootStore,
    kaleon: KaleonHandler,
  ) {
    this.list = new Fetched(kaleon, 'loadNotifications');
    this.records = new NoticeRecords(this);
    this.source = new NoticeSource(this, rootStore, kaleon);
    makeAutoObservable<this, 'rootStore'>(
      this,
      { rootStore: false, list: false, records: false, source: false },
      { autoBind: true },
    );
    this.records.followDates();
  }

  get notificationsItems(): NotificationList | undefined {
    return this.list.value;
  }

  /** Whether the notices were asked for since the sign-in, whatever came of it. */
  get isDataFetched(): boolean {
    return this.list.value !== undefined || this.list.hasFailed;
  }

  // What is shown of them

  get notifications(): VisibleNotification[] {
    return (this.list.value?.items ?? []).filter(this.shouldNotificationAppear).map(this.describe);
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

  private get unreadNotices(): VisibleNotification[] {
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

  /** Nobody is told that they owe what they have just paid: these notices may be older than the payment. */
  get isDebtSettled(): boolean {
    const { dues, isSettling } = this.rootStore.invoicesStore;
    return isSettling || (this.list.isOutdated && dues?.length === 0);
  }

  shouldNotificationAppear(item: NotificationItem): boolean {
    const { id, keyWording, shortLabel } = item;
    if (!id || !keyWording || !shortLabel || !this.personId) return false;
    if (keyWording === kinds.unpaidNotice && this.isDebtSettled) return false;
    return !!this.settingsOf(item).icon && !this.records.stateOf(item).deleted;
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

  private settingsOf({ keyWording }: NotificationItem) {
    // The operator may change them remotely at any time.
    void this.rootStore.distantConfigStore.distantConfig;
    const settings = getConfigNotifications();
    return (Object.hasOwn(settings, keyWording) && settings[keyWording]) || {};
  }

  private describe(item: NotificationItem): VisibleNotification {
    return {
      ...item,
      lineNumber: nationalizeAndSpace(item.lineNumber ?? ''),
      ...this.records.stateOf(item),
      ...this.settingsOf(item),
      metaInfos: Array.isArray(item.metaInfos) ? item.metaInfos : [],
    };
  }

  /** Forgets the notices, and not what the person did with them. */
  reset(): void {
    this.list.reset();
    this.source.reset();
    this.personId = null;
  }
}

export function createNotificationsStore(rootStore: RootStore, kaleon: KaleonHandler) {
  const store = new NotificationsStore(rootStore, kaleon);
  const withRecords = handOn(store, store.records, [
    'notifsState',
    'resetNotificationDates',
    'setAllNotificationsToUnread',
    'setNotificationDates',
    'setNotificationDeleted',
    'setNotificationRead',
    'setNotificationsToNotNew',
  ]);
  return handOn(withRecords, store.source, [
    'arrange',
    'fetchFreshNotifications',
    'hasLostFresh',
    'injectLocalAndSortNotifications',
    'refetchNotifications',
    'shouldFetchFreshNotifications',
  ]);
}
