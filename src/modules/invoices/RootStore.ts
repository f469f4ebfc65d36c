import { makeAutoObservable, runInAction } from 'mobx';

import { getConfigParameter } from '@/core/config/appConfig';
import type { Request } from '@/core/gateway/ask';
import { FetchedByKey } from '@/core/gateway/FetchedByKey';
import type { Tracer } from '@/core/gateway/settle';
import { handOn } from '@/core/utils/handOn';
import { addEuros } from '@/core/utils/money';
import type { InvoiceRow } from '@/packages/invoices';

import type { InvoiceDetail } from './detail/InvoiceDetail';
import { openInvoices } from './openInvoices';
import { Payments } from './payment/Payments';
import type { Due } from './unpaid/debts';

/** By another name, since the application's own root store is meant below. */
type InvoicesStore = RootStore;

declare module '@/core/stores' {
  interface Stores {
    invoicesStore: InvoicesStore;
  }
}

/**
 * The application's `invoicesStore`, as `useStores()` gives it: the invoices that were opened, their payments, and when
 * to offer notices. The list of invoices isn't here, but in the package's `stores.invoicesStore`.
 */
export class RootStore {
  static readonly persisted = ['invoiceDetailOpeningCount', 'hadInvoices', 'sentForms'];

  invoiceDetailOpeningCount = 0;
  /** The person has had invoices; without any now, something is wrong. */
  hadInvoices = false;
  /** The invoices that were opened, by their ids. Their details stand nowhere else. */
  readonly invoiceDetailList: FetchedByKey<InvoiceDetail>;
  /** Overdue ones that the list lacked, by their ids. */
  readonly overdueInvoices: FetchedByKey<InvoiceRow[]>;
  readonly cardPayments: Payments;
  /** The last fetch failed. */
  hasError = false;
  /** The last fetch lacks invoices of lines that failed, or a part of them. */
  hasLostInvoices = false;
  /** What each billing account is asked to pay; undefined as long as nobody knows. */
  dues: Due[] | undefined = undefined;
  notificationIncitationVisitCounter = 0;
  isNotificationIncitationFirstVisit = true;

  constructor(tracer: Tracer, getPersonId = () => '') {
    this.invoiceDetailList = new FetchedByKey(tracer, 'invoiceDetail');
    this.overdueInvoices = new FetchedByKey(tracer, 'overdueInvoices');
    this.cardPayments = new Payments(tracer, getPersonId);
    const parts = { invoiceDetailList: false, overdueInvoices: false, cardPayments: false };
    makeAutoObservable(this, parts, { autoBind: true });
    handOn(this, this.cardPayments.forms, ['sentForms']);
  }

  /** Asks for the invoices that the filters leave; without an id, for those of the same person as before. */
  async fetch(personId?: string): Promise<void> {
    const { getDues, lacksLineInvoices, stores } = await openInvoices();
    const { filtersStore, invoicesStore } = stores;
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
      this.hasLostInvoices = lacksLineInvoices(invoicesStore.response);
      // After a failure, what was owed before is still known, and so is what was paid of it.
      this.dues = getDues() ?? this.dues;
      if (Object.keys(invoicesStore.displayInvoices).length > 0) this.setHadInvoices(true);
    });
  }

  /** What the person is asked to pay in all. What they may just have paid is left out. */
  get amountDue(): number | undefined {
    const open = this.dues?.filter(({ sums }) => !this.cardPayments.isChecking(sums));
    return open && addEuros(open.map(({ amount }) => amount));
  }

  /** All that is to be paid now may just have been paid. */
  get isSettling(): boolean {
    const isSettled = (id: string) => this.cardPayments.isChecking([id]);
    return !!this.dues?.length && this.dues.every(({ sums }) => sums.length > 0 && sums.every(isSettled));
  }

  setHadInvoices(hadInvoices: boolean): void {
    this.hadInvoices = hadInvoices;
  }

  // Invoices that were opened

  /** Keeps what `request` brings. Until then, and if it fails, what was known before stays on view. Never rejects. */
  addInvoiceDetail(idInvoice: string, request: Request<InvoiceDetail>): Promise<boolean> {
    return this.invoiceDetailList.at(idInvoice).load(request);
  }

  containsInvoiceDetail(idInvoice: string): boolean {
    return this.getInvoiceDetail(idInvoice) !== undefined;
  }

  getInvoiceDetail(idInvoice: string): InvoiceDetail | undefined {
    return this.invoiceDetailList.at(idInvoice).value;
  }

  removeInvoiceDetail(idInvoice: string): void {
    this.invoiceDetailList.at(idInvoice).reset();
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
    this.dues = undefined;
    this.invoiceDetailList.reset();
    this.overdueInvoices.reset();
    this.cardPayments.reset();
  }
}
