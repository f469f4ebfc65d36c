import { makeAutoObservable } from 'mobx';

/** After so many months, the customer may be invited to allow notices anew. */
const pause = 6;

/** When the customer is invited to allow notices: it goes by their visits, and belongs to the phone. */
export class Invitation {
  visits = 0;
  /** When they were invited. */
  date: string | null = null;

  constructor() {
    makeAutoObservable(this);
  }

  countVisit(): void {
    this.visits += 1;
  }

  noteInvitation(): void {
    this.date = new Date().toISOString();
  }

  /** Counts anew when the last invitation is long ago. */
  renew(): void {
    if (!this.date) return;
    const longAgo = new Date();
    longAgo.setMonth(longAgo.getMonth() - pause);
    if (new Date(this.date) > longAgo) return;
    this.visits = 0;
    this.date = null;
  }
}
