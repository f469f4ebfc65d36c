import { makeAutoObservable, runInAction } from 'mobx';

import { getConfigParameter } from '@/core/config/appConfig';
import { noCache } from '@/core/config/remote/askService';
import { getUrl } from '@/core/config/urls';
import { askApi } from '@/core/gateway/askApi';
import type { Fetched } from '@/core/gateway/Fetched';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import type { RootStore } from '@/core/stores';
import type { NotificationItem } from '@/core/types/notification';
import { returnNotNullNorUndefinedArray } from '@/core/utils/values';

import { getLocalNotifications } from './localNotices';
import type { Shown } from './NoticeRecords';
import { isTechnicianVisit, sortNotifications } from './rules';

export interface NotificationList {
  items: NotificationItem[];
}

const aMinute = 60_000;

/** How long a refreshed list is new enough, in milliseconds. */
function refreshDelay(): number {
  const delay = Number(getConfigParameter('notifications_delay_to_refetch') || 5 * aMinute);
  return Number.isNaN(delay) ? 15 * aMinute : Math.max(delay, aMinute);
}

/** Where the notices come from: the operator's list, a fresher one when somebody is on the way, and our own. */
export class NoticeSource {
  noCacheLastUpdated = 0;
  /** The notices may have changed: the last request for fresh ones brought none. */
  hasLostFresh = false;
  private asked = 0;
  /** The last request that was responded to: what an earlier one brings after it is older. */
  private latest = 0;

  constructor(
    private readonly shown: Shown & { readonly list: Fetched<NotificationList> },
    private readonly rootStore: RootStore,
    private readonly kaleon: KaleonHandler,
  ) {
    makeAutoObservable<this, 'shown' | 'rootStore' | 'kaleon' | 'asked' | 'latest'>(
      this,
      { shown: false, rootStore: false, kaleon: false, asked: false, latest: false },
      { autoBind: true },
    );
  }

  /** The list to show for one that was received. With a technician on the way, a fresher one is asked for instead. */
  async arrange(received?: NotificationList, favouriteShop?: unknown): Promise<NotificationList> {
    if (!this.shouldFetchFreshNotifications(received?.items))
      return this.injectLocalNotifications(received, favouriteShop);
    // When that failed, and there is no earlier one, what was received is better than nothing.
    const fresher = await this.askFreshNotifications();
    if (fresher) return this.injectLocalNotifications(fresher);
    return this.shown.list.value ?? this.injectLocalNotifications(received, favouriteShop);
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
    return { items: sortNotifications([...received, ...(favouriteShop ? own.slice(0, 1) : own)]) };
  }

  injectLocalAndSortNotifications(list?: NotificationList, favouriteShop?: unknown): void {
    this.shown.list.set(this.injectLocalNotifications(list, favouriteShop));
  }

  shouldFetchFreshNotifications(items: NotificationItem[] = this.shown.notifications): boolean {
    return returnNotNullNorUndefinedArray(items).some(isTechnicianVisit);
  }

  /** Asks for the notices as they are right now, unless that was done a moment ago. Never rejects. */
  async fetchFreshNotifications(): Promise<void> {
    const isLasting = this.rootStore.signOuts.watch();
    const fresher = await this.askFreshNotifications();
    if (fresher && isLasting()) this.injectLocalAndSortNotifications(fresher);
  }

  private async askFreshNotifications(): Promise<NotificationList | undefined> {
    const { personId } = this.shown;
    if (!personId || Date.now() - this.noCacheLastUpdated < refreshDelay()) return undefined;
    const { url } = getUrl({ key: 'notificationsNoCache', data: { personId } });
    const number = (this.asked += 1);
    try {
      const fresh = await askApi<NotificationList>(this.rootStore, url, { headers: noCache });
      if (number < this.latest) return undefined;
      this.latest = number;
      this.updateNoCacheLastUpdated();
      return fresh;
    } catch (error) {
      this.kaleon.traceError(error, 'Failed to fetch notifications with no cache mode enabled');
      runInAction(() => (this.hasLostFresh = number > this.latest));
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
    this.hasLostFresh = false;
  }

  reset(): void {
    this.noCacheLastUpdated = 0;
    this.hasLostFresh = false;
  }
}
