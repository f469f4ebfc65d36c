import { makeAutoObservable } from 'mobx';

/** After so many months, the customer may be invited to allow notices anew. */
const pause = 6;

/** When the customer is invited to allow notices: it goes by their visits, and belongs to the phone. */
export class NotificationIncitation {
  notificationIncitationVisitCounter = 0;
  /** When they were invited. */
  lastNotificationIncitationDate: string | null = null;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  incrementNotificationIncitationVisitCounter(): void {
    this.notificationIncitationVisitCounter += 1;
  }

  saveNotificationIncitationDate(): void {
    this.lastNotificationIncitationDate = new Date().toISOString();
  }

  /** Counts anew when the last invitation is long ago. */
  resetNotificationIncitationCounterIfNeeded(): void {
    if (!this.lastNotificationIncitationDate) return;
    const longAgo = new Date();
    longAgo.setMonth(longAgo.getMonth() - pause);
    if (new Date(this.lastNotificationIncitationDate) > longAgo) return;
    this.notificationIncitationVisitCounter = 0;
    this.lastNotificationIncitationDate = null;
  }
}
