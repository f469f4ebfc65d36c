import { makeAutoObservable } from 'mobx';

import { getConfigNotifications, getConfigParameter } from '@/core/config/appConfig';
import { noCache } from '@/core/config/remote/askService';
import type { UrlData } from '@/core/config/urls';
import { getUrl } from '@/core/config/urls';
import { TypeLine } from '@/core/enums';
import { askApi } from '@/core/gateway/askApi';
import { Fetched } from '@/core/gateway/Fetched';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import type { RootStore } from '@/core/stores';
import type { NotificationItem, VisibleNotification } from '@/core/types/notification';
import { transformMetaInfos } from '@/core/utils/metaInfos';
import { nationalize, nationalizeAndSpace } from '@/core/utils/phoneNumbers';
import { returnNotNullNorUndefinedArray } from '@/core/utils/values';

import { getLocalNotifications } from './localNotices';
import { NoticeRecords } from './NoticeRecords';
import type { NoticeStates } from './NoticeRecords';
import * as kinds from './rules';

declare module '@/core/stores' {
  interface Stores {
    notificationsStore: NotificationsStore;
  }
}

export interface NotificationList {
  items: NotificationItem[];
}

const aMinute = 60_000;

/** How long a refreshed list is new enough, in milliseconds. */
function refreshDelay(): number {
  const delay = Number(getConfigParameter('notifications_delay_to_refetch') || 5 * aMinute);
  return Number.isNaN(delay) ? 15 * aMinute : Math.max(delay, aMinute);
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
  /** Whose notices these are. */
  personId: string | null = null;
  noCacheLastUpdated = 0;

  constructor(
    private readonly rootStore: RootStore,
    private readonly kaleon: KaleonHandler,
  ) {
    this.list = new Fetched(kaleon, 'loadNotifications');
    this.records = new NoticeRecords(this);
    makeAutoObservable<this, 'rootStore' | 'kaleon'>(
      this,
      { rootStore: false, kaleon: false, list: false, records: false },
      { autoBind: true },
    );
    this.records.followDates();
  }

  get notifsState(): Record<string, NoticeStates> {
    return this.records.notifsState;
  }

  set notifsState(states: Record<string, NoticeStates>) {
    this.records.notifsState = states;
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

  // Where they come from

  /** The list to show for one that was received. With a technician on the way, a fresher one is asked for instead. */
  async arrange(received?: NotificationList, favouriteShop?: unknown): Promise<NotificationList> {
    if (!this.shouldFetchFreshNotifications(received?.items))
      return this.injectLocalNotifications(received, favouriteShop);
    // When that failed, and there is no earlier one, what was received is better than nothing.
    const fresher = await this.askFreshNotifications();
    if (fresher) return this.injectLocalNotifications(fresher);
    return this.list.value ?? this.injectLocalNotifications(received, favouriteShop);
  }

  /** The given notices with those of the application that apply, the most pressing ones first. */
  injectLocalNotifications(list?: NotificationList, favouriteShop?: unknown): NotificationList {
    const { authStore, distantConfigStore } = this.rootStore;
    const hasLeft =
      authStore.isCancelledCustomers &&
      distantConfigStore.isToggleActive('enable-solvanta') &&
      distantConfigStore.isToggleActive('enable-cancelled-customer');
    const own = hasLeft ? [] : getLocalNotifications(distantConfigStore);
    const received = returnNotNullNorUndefinedArray(list?.items);
    return { items: kinds.sortByPriority([...received, ...(favouriteShop ? own.slice(0, 1) : own)]) };
  }

  shouldFetchFreshNotifications(items: NotificationItem[] = this.notifications): boolean {
    return returnNotNullNorUndefinedArray(items).some(kinds.isTechnicianVisit);
  }

  /** Asks for the notices as they are right now, unless that was done a moment ago. Never rejects. */
  async fetchFreshNotifications(): Promise<void> {
    const isLasting = this.rootStore.signOuts.watch();
    const fresher = await this.askFreshNotifications();
    if (fresher && isLasting()) this.list.set(this.injectLocalNotifications(fresher));
  }

  private async askFreshNotifications(): Promise<NotificationList | undefined> {
    if (Date.now() - this.noCacheLastUpdated < refreshDelay()) return undefined;
    const { url } = getUrl({ key: 'notificationsNoCache', data: { personId: this.personId ?? '' } });
    try {
      const fresh = await askApi<NotificationList>(this.rootStore, url, { headers: noCache });
      this.updateNoCacheLastUpdated();
      return fresh;
    } catch (error) {
      this.kaleon.traceError(error, 'Failed to fetch notifications with no cache mode enabled');
      return undefined;
    }
  }

  /** After the customer changed what a notice is about: asks however recent the list is, and tells whether it came. */
  async refetchNotifications(): Promise<boolean> {
    this.noCacheLastUpdated = 0;
    await this.fetchFreshNotifications();
    return this.noCacheLastUpdated > 0;
  }

  updateNoCacheLastUpdated(): void {
    this.noCacheLastUpdated = Date.now();
  }

  /** Forgets the notices, and not what the person did with them. */
  reset(): void {
    this.list.reset();
    this.noCacheLastUpdated = 0;
    this.personId = null;
  }
}
