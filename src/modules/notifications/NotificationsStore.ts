import { observableRef, runInAction } from 'mobx';

import { getConfigParameter } from '@/core/config/appConfig';
import { getUrl } from '@/core/config/urls';
import type { HttpClient } from '@/core/http/httpClient';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import { makeObservableWithParents } from '@/core/makeObservableWithParents';
import type { RootStore } from '@/core/stores';
import { StoreStatus } from '@/core/StoreStatus';
import type { NotificationItem } from '@/core/types/notification';
import { returnNotNullNorUndefinedArray } from '@/core/utils/values';

import { getLocalNotifications } from './localNotices';
import { RecordedNotices } from './RecordedNotices';
import * as kinds from './rules';
import type { NotificationList } from './VisibleNotices';

declare module '@/core/stores' {
  interface Stores {
    notificationsStore: NotificationsStore;
  }
}

const aMinute = 60_000;

/** How long a refreshed list is new enough, in milliseconds. */
function refreshDelay(): number {
  const delay = Number(getConfigParameter('notifications_delay_to_refetch') || 5 * aMinute);
  return Number.isNaN(delay) ? 15 * aMinute : Math.max(delay, aMinute);
}

/** The notification centre: what the operator and the application tell the person who is signed in. */
export class NotificationsStore extends RecordedNotices {
  static readonly persisted = ['notifsState'];

  noCacheLastUpdated = 0;
  storeStatus = StoreStatus.OFFLINE;
  private isFetched = false;

  constructor(
    rootStore: RootStore,
    private readonly kaleon: KaleonHandler,
    private readonly httpClient: HttpClient,
  ) {
    super(rootStore);
    makeObservableWithParents<this, 'rootStore' | 'kaleon' | 'httpClient'>(this, {
      rootStore: false,
      kaleon: false,
      httpClient: false,
      data: observableRef,
      notifsState: observableRef,
    });
    this.followDates();
  }

  /** Whether the notices were asked for at least once since the sign-in. */
  get isDataFetched(): boolean {
    return this.isFetched;
  }

  set isDataFetched(isFetched: boolean) {
    this.isFetched = isFetched;
  }

  get isLoading(): boolean {
    return this.storeStatus === StoreStatus.OFFLINE;
  }

  setStoreStatus(status: StoreStatus): void {
    this.storeStatus = status;
  }

  /** Takes over a list that was received. With a technician on the way, a fresher one is asked for instead. */
  async setNotificationsData(list?: NotificationList, favouriteShop?: unknown): Promise<void> {
    const isLasting = this.rootStore.signOuts.watch();
    const needsFresher = this.shouldFetchFreshNotifications(list?.items);
    if (needsFresher) await this.fetchFreshNotifications();
    if (!isLasting()) return;
    // When that failed, and there is no earlier one, what was received is better than nothing.
    if (!needsFresher || !this.data) this.injectLocalAndSortNotifications(list, favouriteShop);
    this.setStoreStatus(StoreStatus.ONLINE);
  }

  injectLocalAndSortNotifications(list?: NotificationList, favouriteShop?: unknown): void {
    this.data = { items: this.sortNotifications(this.injectLocalNotifications(list, favouriteShop)) };
  }

  /** The given notices, followed by those of the application that apply. */
  injectLocalNotifications(list?: NotificationList, favouriteShop?: unknown): NotificationList {
    const { authStore, distantConfigStore } = this.rootStore;
    const hasLeft =
      authStore.isCancelledCustomers &&
      distantConfigStore.isToggleActive('enable-solvanta') &&
      distantConfigStore.isToggleActive('enable-cancelled-customer');
    const own = hasLeft ? [] : getLocalNotifications(distantConfigStore);
    const received = returnNotNullNorUndefinedArray(list?.items);
    return { items: [...received, ...(favouriteShop ? own.slice(0, 1) : own)] };
  }

  sortNotifications({ items }: NotificationList): NotificationItem[] {
    return kinds.sortByPriority(items);
  }

  shouldFetchFreshNotifications(items: NotificationItem[] = this.notifications): boolean {
    return returnNotNullNorUndefinedArray(items).some(kinds.isTechnicianVisit);
  }

  /** Asks for the notices as they are right now, unless that was done a moment ago. Never rejects. */
  async fetchFreshNotifications(): Promise<void> {
    if (Date.now() - this.noCacheLastUpdated < refreshDelay()) return;
    const isLasting = this.rootStore.signOuts.watch();
    const { url } = getUrl({ key: 'notificationsNoCache', data: { personId: this.personId ?? '' } });
    const Authorization = `Bearer ${this.rootStore.authStore.authToken}`;
    try {
      const { data } = await this.httpClient.get<NotificationList>(url, {
        headers: { Authorization, 'Cache-Control': 'no-cache' },
      });
      if (!isLasting()) return;
      runInAction(() => {
        this.injectLocalAndSortNotifications(data);
        this.updateNoCacheLastUpdated();
      });
    } catch (error) {
      this.kaleon.traceError(error, 'Failed to fetch notifications with no cache mode enabled');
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

  isOfferBrindelNotification(item: NotificationItem): boolean {
    return kinds.isOfferBrindelNotification(item);
  }

  isRepricingOfferNotificationMobile(item: NotificationItem): boolean {
    return kinds.isRepricingOfferNotificationMobile(item);
  }

  isRepricingOfferNotificationFixe(item: NotificationItem): boolean {
    return kinds.isRepricingOfferNotificationFixe(item);
  }

  isRestitutionNotificationFixe(item: NotificationItem): boolean {
    return kinds.isRestitutionNotificationFixe(item);
  }

  /** Forgets the notices, and not what the person did with them. */
  reset(): void {
    this.data = undefined;
    this.noCacheLastUpdated = 0;
    this.personId = null;
    this.isDataFetched = false;
    this.storeStatus = StoreStatus.OFFLINE;
  }
}
