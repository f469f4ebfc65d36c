import { makeAutoObservable, observableRef, runInAction } from 'mobx';

import { getConfigParameter } from '@/core/config/appConfig';
import type { InvoiceRow, PaymentObject } from '@/packages/invoices';

import type { InvoiceDetail } from './detail/InvoiceDetail';
import { openInvoices } from './openInvoices';

/** By another name, since the application's own root store is meant below. */
type InvoicesStore = RootStore;

declare module '@/core/stores' {
  interface Stores {
    invoicesStore: InvoicesStore;
  }
}

interface OpenedInvoice {
  idInvoice: string;
  detail: InvoiceDetail;
}

/** What the application remembers of invoices beside the invoices themselves, which the package keeps. */
export class RootStore {
  static readonly persisted = ['invoiceDetailOpeningCount', 'hadInvoices'];

  invoiceDetailOpeningCount = 0;
  /** The person has had invoices; without any now, something is wrong. */
  hadInvoices = false;
  invoiceDetailList: OpenedInvoice[] = [];
  /** Goes up with each payment, so that an open invoice loads again even if it was never cached. */
  paymentCount = 0;
  /** The last fetch failed. */
  hasError = false;
  /** The last fetch lacks invoices that failed. */
  hasLostInvoices = false;
  notificationIncitationVisitCounter = 0;
  isNotificationIncitationFirstVisit = true;

  constructor() {
    makeAutoObservable(this, { invoiceDetailList: observableRef }, { autoBind: true });
  }

  /** Asks for the invoices that the filters leave; without an id, for those of the same person as before. */
  async fetch(personId?: string): Promise<void> {
    const { filtersStore, invoicesStore } = (await openInvoices()).stores;
    const filters = filtersStore.actives;
    await invoicesStore.fetch({
      personId,
      ...(filters.length && { filters }),
      isArdex: true,
      skipMoratories: true,
    });
    runInAction(() => {
      // Any answer may be the first that there is, when the one after the sign-in failed.
      filtersStore.setFilters(invoicesStore.types, invoicesStore.years, invoicesStore.lines, true);
      this.hasError = invoicesStore.hasFailed;
      this.hasLostInvoices = invoicesStore.isPartial;
      if (Object.keys(invoicesStore.displayInvoices).length > 0) this.setHadInvoices(true);
      if (!invoicesStore.hasFailed && !invoicesStore.isPartial)
        this.removeOutdatedDetails(invoicesStore.invoices);
    });
  }

  setHadInvoices(hadInvoices: boolean): void {
    this.hadInvoices = hadInvoices;
  }

  // Invoices that were opened, so that they open at once the next time

  addInvoiceDetail(idInvoice: string, detail: InvoiceDetail): void {
    const entry = { idInvoice, detail };
    this.invoiceDetailList = this.containsInvoiceDetail(idInvoice)
      ? this.invoiceDetailList.map((known) => (known.idInvoice === idInvoice ? entry : known))
      : [...this.invoiceDetailList, entry];
  }

  containsInvoiceDetail(idInvoice: string): boolean {
    return this.invoiceDetailList.some((known) => known.idInvoice === idInvoice);
  }

  getInvoiceDetail(idInvoice: string): InvoiceDetail | undefined {
    return this.invoiceDetailList.find((known) => known.idInvoice === idInvoice)?.detail;
  }

  removeInvoiceDetail(idInvoice: string): void {
    this.invoiceDetailList = this.invoiceDetailList.filter((known) => known.idInvoice !== idInvoice);
  }

  /** Drops every invoice that one of these sums belongs to, be it as an instalment. */
  notePayment(sumIds: string[]): void {
    this.paymentCount += 1;
    const isNamed = ({ id }: PaymentObject) => !!id && sumIds.includes(id);
    this.invoiceDetailList = this.invoiceDetailList.filter(
      ({ detail }) => !detail.paymentElements.some(isNamed),
    );
  }

  /** An invoice may be paid elsewhere, or by its direct debit, after it was opened. */
  private removeOutdatedDetails(rows: InvoiceRow[]): void {
    for (const { id, status, actions } of rows) {
      const known = actions.show && this.getInvoiceDetail(id);
      if (known && known.invoice.status !== status) this.removeInvoiceDetail(id);
    }
  }

  // When to offer notices

  /** Counts the opening of an invoice, and tells whether it is the one after which notices are offered. */
  getInvoiceDetailOpeningCount(): boolean {
    const limit = getConfigParameter('limit_counter_notif_CCF') || 5;
    const isReached = this.invoiceDetailOpeningCount >= limit - 1;
    this.invoiceDetailOpeningCount = isReached ? 0 : this.invoiceDetailOpeningCount + 1;
    return isReached;
  }

  incrementNotificationIncitationVisitCounter(): void {
    this.notificationIncitationVisitCounter += 1;
  }

  resetUserInfo(): void {
    this.invoiceDetailOpeningCount = 0;
    this.hadInvoices = false;
    this.hasError = false;
    this.hasLostInvoices = false;
    this.invoiceDetailList = [];
  }
}
