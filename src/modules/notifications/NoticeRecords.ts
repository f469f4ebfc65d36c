import { autorun, makeAutoObservable, observableRef } from 'mobx';

import { getConfigParameter } from '@/core/config/appConfig';
import type { NotificationItem, NotificationState, VisibleNotification } from '@/core/types/notification';
import { addDuration, currentDate, getDefaultNotificationDates } from '@/core/utils/storedDates';

import { nextChange, ownNotices, stateNow, unseen } from './rules';

/** What a person did with their notices, by the notices' ids. */
type NoticeStates = Record<string, NotificationState>;

export interface Shown {
  readonly personId: string | null;
  readonly notifications: VisibleNotification[];
}

const anHour = 60 * 60_000;
const aDay = 24 * anHour;

const inSeconds = (seconds: number | undefined) =>
  seconds ? addDuration(new Date(), { seconds }) : undefined;

/** What people do with their notices: each is recorded for the person who is signed in, and for nobody else. */
export class NoticeRecords {
  /** By the person's id. It outlives a sign-out. */
  notifsState: Record<string, NoticeStates> = {};
  /** Changes when a dated notice comes or goes, so that the lists are drawn up anew. */
  private moment = 0;

  constructor(private readonly shown: Shown) {
    makeAutoObservable<this, 'shown'>(this, { shown: false, notifsState: observableRef }, { autoBind: true });
  }

  private get personId(): string | null {
    return this.shown.personId;
  }

  /** What the signed-in person did, as far as anything was recorded. */
  private get states(): NoticeStates | undefined {
    return this.personId ? this.notifsState[this.personId] : undefined;
  }

  stateOf({ id, keyWording }: NotificationItem): NotificationState {
    void this.moment;
    const recorded = this.states?.[id];
    const stays = !!recorded && !!getConfigParameter('persistedNotif')?.includes(keyWording);
    const state = stateNow(id, recorded);
    return { ...state, persist: state.persist || stays };
  }

  setNotificationRead(id: string | undefined, read = true): void {
    if (!id || stateNow(id, this.states?.[id]).read === read) return;
    this.record({ [id]: { read, ...(read && { readAt: Date.now() }) } });
  }

  /** Deletes what the person has dealt with before. What always stays needs `force`. */
  setNotificationDeleted(id: string | undefined, deleted = true, force = false): void {
    const recorded = id ? this.states?.[id] : undefined;
    if (!id || !recorded || recorded.deleted === deleted) return;
    const stays =
      recorded.persist || this.shown.notifications.some((notice) => notice.id === id && notice.persist);
    if (force || !stays) this.record({ [id]: { deleted } });
  }

  /** Has a notice come, and go again, after so many seconds each; its settings say what is left out. */
  setNotificationDates(id: string | undefined, appearance?: number, disappearance?: number): void {
    if (!id || !this.states) return;
    const nextAppearance = inSeconds(appearance) ?? getDefaultNotificationDates(id, 'appearance');
    const nextDisappearance = inSeconds(disappearance) ?? getDefaultNotificationDates(id, 'disappearance');
    this.record({ [id]: { dates: { nextAppearance, nextDisappearance }, readAt: 0 } });
  }

  /** Has a notice come now, and stay. */
  resetNotificationDates(id: string | undefined): void {
    if (id && this.states) this.record({ [id]: { dates: { nextAppearance: currentDate() }, readAt: 0 } });
  }

  setNotificationsToNotNew(): void {
    const news = this.shown.notifications.filter((notice) => notice.new);
    this.record(Object.fromEntries(news.map(({ id }) => [id, { new: false }])));
  }

  setAllNotificationsToUnread(): void {
    const read = Object.entries(this.states ?? {}).filter(([, state]) => state.read);
    this.record(Object.fromEntries(read.map(([id]) => [id, { read: false }])));
  }

  /**
   * Forgets the notices that the gateway's whole list no longer names: when one of them is true again, it is news. That
   * list may be some minutes old, and not name yet what was read a moment ago. The application's own come and go with
   * its settings, and stay dealt with.
   */
  forgetOthers(items: NotificationItem[]): void {
    const known = new Set([...ownNotices, ...items.map(({ id }) => id)]);
    const states = Object.entries(this.states ?? {});
    const kept = states.filter(([id, { readAt = 0 }]) => known.has(id) || Date.now() - readAt < anHour);
    if (this.personId && kept.length < states.length)
      this.notifsState = { ...this.notifsState, [this.personId]: Object.fromEntries(kept) };
  }

  /** Replaces records, so that whoever holds an older one keeps it as it was. */
  private record(changes: Record<string, Partial<NotificationState>>): void {
    if (!this.personId) return;
    const changed = Object.entries(changes).map(([id, change]) => [
      id,
      { ...unseen, ...this.states?.[id], ...change },
    ]);
    const states = { ...this.states, ...(Object.fromEntries(changed) as typeof this.states) };
    this.notifsState = { ...this.notifsState, [this.personId]: states };
  }

  /** Draws the lists up anew whenever a dated notice comes or goes. */
  followDates(): void {
    let timer: ReturnType<typeof setTimeout>;
    autorun(() => {
      void this.moment;
      clearTimeout(timer);
      const change = nextChange(Object.values(this.states ?? {}));
      // Phones keep no time for months.
      if (change) timer = setTimeout(this.lookAtDates, Math.min(change - Date.now() + 1, aDay));
    });
  }

  private lookAtDates(): void {
    this.moment = Date.now();
  }
}
