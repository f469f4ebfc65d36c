import { makeAutoObservable, observableRef, runInAction } from 'mobx';

import { AnswerError } from '@/core/gateway/ask';
import type { GraphAnswer, GraphError } from '@/core/gateway/GraphClient';
import type { Maybe } from '@/core/types/Answered';

import { DisplayInvoices, InvoicesOrder, InvoicesType } from './enums';
import { getLostFields, isIncomplete, isWorse, keepKnown } from './list/failures';
import type { ShownField } from './list/failures';
import * as read from './list/read';
import type { MonthlyMetadata, Metadata } from './list/read';
import { groupByMonth, sortByDate } from './list/order';
import { manualToTable, monthlyToTable, purchaseToTable } from './list/rows';
import type { InvoicesRequest } from './requests';
import type { BilledContract, InvoiceFilter, InvoiceRow, InvoicesAnswer, PaymentObject } from './types';

type InvoicesResponse = GraphAnswer<InvoicesAnswer> & { loading: boolean };

interface FetchOptions {
  /** Those of the last fetch when nobody is named. */
  personId?: string | undefined;
  /** How many of each kind; otherwise as many as are on view. */
  n?: number;
  filters?: InvoiceFilter[];
  ids?: string[];
  skipMoratories?: boolean;
  skipUnpaidInvoices?: boolean;
  isArdex?: boolean;
}

const nothing: InvoicesResponse = { loading: false };

/**
 * The person's invoices: `stores.invoicesStore` of this package, and not the application's store of that name, which
 * has it fetch. One response is kept as it came, and everything that is shown is made of it.
 */
export class InvoicesStore {
  _contracts: BilledContract[] = [];
  _displayInvoicesPerPage: number = DisplayInvoices.PER_PAGE;
  /** Why the last fetch got no answer, or one that is worse than the one on view. */
  httpError: Error | null = null;
  response = nothing;
  personId = '';
  order = InvoicesOrder.DESC;
  /** How many pages are on view. */
  show = 1;
  /** No fetch has succeeded since `markStale`. */
  isOutdated = false;

  /** The filters of the last request, and those of the response on view. */
  private askedFilters = '';
  private shownFilters: string | undefined = undefined;

  /** The number of the latest request: what comes back to an earlier one is dropped. */
  private latestRequest = 0;

  constructor(
    private readonly request: (request: InvoicesRequest) => Promise<GraphAnswer<InvoicesAnswer>>,
    private readonly migrationDate: string,
  ) {
    makeAutoObservable<this, 'request' | 'migrationDate' | 'latestRequest'>(
      this,
      {
        request: false,
        migrationDate: false,
        latestRequest: false,
        _contracts: observableRef,
        httpError: observableRef,
        response: observableRef,
      },
      { autoBind: true },
    );
  }

  /** Asks for the invoices. What went wrong is in `httpError` and `errors`; it never rejects. */
  async fetch(options: FetchOptions = {}): Promise<void> {
    await this.load(options);
  }

  /** For whoever has to set the package up again before a `fetch`: from now on, the invoices count as loading. */
  expectFetch(): void {
    this.httpError = null;
    this.response = { ...this.response, loading: true };
  }

  /** The expected `fetch` could not be sent. */
  giveUp(error: Error): void {
    this.end({ ...this.response, loading: false }, error);
  }

  /** Puts another page on view once it is there. */
  async showMore(filters: InvoiceFilter[] = [], skipMoratories = false): Promise<void> {
    const n = (this.show + 1) * this.displayInvoicesPerPage;
    const isLoaded = await this.load({ personId: this.personId, n, filters, skipMoratories });
    if (isLoaded) runInAction(() => (this.show += 1));
  }

  /** Forgets what went wrong, and keeps the invoices on view. */
  reset(): void {
    this.httpError = null;
  }

  /** What is owed may have changed, as after a payment. The invoices stay on view, and a fetch must follow. */
  markStale(): void {
    this.isOutdated = true;
    // An answer that is on its way was given before.
    this.latestRequest += 1;
  }

  /** Forgets the person. An answer that is still on its way is dropped. */
  forget(): void {
    this.latestRequest += 1;
    this.httpError = null;
    this.response = nothing;
    this.shownFilters = undefined;
    this.isOutdated = false;
    this.personId = '';
    this.show = 1;
    this._contracts = [];
  }

  // What was answered

  /** Those that the application handed over, or those that came with the invoices. */
  get contracts(): Maybe<BilledContract[]> {
    if (this.hasContract) return this._contracts;
    return this.person?.contratsSignes?.items ?? this.person?.contratsUtilises?.items;
  }

  set contracts(contracts: BilledContract[]) {
    this._contracts = contracts;
  }

  get hasContract(): boolean {
    return this._contracts.length > 0;
  }

  get data(): Maybe<InvoicesAnswer> {
    return this.response.data;
  }

  /** What the gateway could not answer, as far as it says where. */
  get errors(): GraphError[] | undefined {
    return this.response.errors?.filter(({ path }) => path);
  }

  get loading(): boolean {
    return this.response.loading;
  }

  /** A request is under way, and nothing on view can stand for its response. A mere refresh keeps the rows. */
  get isAwaited(): boolean {
    return this.loading && (this.hasInvoicesNotFound || this.askedFilters !== this.shownFilters);
  }

  get lostFields(): ShownField[] {
    return getLostFields(this.response);
  }

  get duplicateLink(): Maybe<string> {
    return this.person?.factures?.duplicata?.[0]?.href;
  }

  get moratories() {
    return this.person?.moratoires;
  }

  get billingAccounts() {
    return this.person?.comptesFacturation;
  }

  get unpaidInvoices() {
    return this.person?.facturesImpayees;
  }

  get payments(): PaymentObject[] {
    return read.getPayments(this.data);
  }

  get orders() {
    return this.person?.commandesCommerciales?.commandes ?? [];
  }

  get hasInvoicesNotFound(): boolean {
    const { factures, rechercherDocuments, comptesFacturation } = this.person ?? {};
    return !factures?.comptesFacturation && !rechercherDocuments && !comptesFacturation?.items;
  }

  /** A list of the answer failed, or something in it: what is on view may not be all. */
  get isPartial(): boolean {
    return isIncomplete(this.response);
  }

  /** The last request got no answer, or one that says nothing of invoices. Having none is no failure. */
  get hasFailed(): boolean {
    if (this.loading) return false;
    if (this.isPartial && this.invoices.length === 0) return true;
    return !!this.httpError || (this.hasInvoicesNotFound && (!this.data || !!this.response.errors?.length));
  }

  get monthlyInvoices() {
    return read.getMonthlyInvoices(this.data);
  }

  get monthlyMetadata(): MonthlyMetadata {
    return read.getMonthlyMetadata(this.data);
  }

  get manualInvoices() {
    return read.getManualInvoices(this.data);
  }

  get manualMetadata(): Metadata {
    return read.getManualMetadata(this.data);
  }

  get purchaseInvoices() {
    return this.person?.rechercherDocuments?.documents ?? [];
  }

  get purchaseMetadata(): Metadata {
    return read.getPurchaseMetadata(this.data);
  }

  // What is shown of it

  get displayInvoicesPerPage(): number {
    return this._displayInvoicesPerPage;
  }

  set displayInvoicesPerPage(count: number) {
    this._displayInvoicesPerPage = count;
  }

  /** How many invoices are on view at most. */
  get limit(): number {
    return this.show * this.displayInvoicesPerPage;
  }

  get invoices(): InvoiceRow[] {
    const { contracts, migrationDate, orders, payments } = this;
    return [
      ...this.monthlyInvoices.map((invoice) =>
        monthlyToTable(invoice, { contracts, migrationDate, payments }),
      ),
      ...this.manualInvoices.map(manualToTable),
      ...this.purchaseInvoices.map((document) => purchaseToTable(document, orders)),
    ];
  }

  get sortedInvoices(): InvoiceRow[] {
    return sortByDate(this.invoices, this.order);
  }

  /** The invoices on view by their months, "mars 2024", in the order of the list. */
  get displayInvoices(): Record<string, InvoiceRow[]> {
    return groupByMonth(this.sortedInvoices.slice(0, this.limit));
  }

  /** How many there are, on view or not. */
  get total(): number {
    return this.monthlyMetadata.total + this.manualMetadata.total + this.purchaseMetadata.total;
  }

  get canShowMore(): boolean {
    return (this.loading || this.total > this.limit) && Object.keys(this.displayInvoices).length > 0;
  }

  // What the list can be narrowed to

  get lines(): string[] {
    return this.monthlyMetadata.lines;
  }

  get years(): number[] {
    const lists = [this.monthlyMetadata, this.manualMetadata, this.purchaseMetadata];
    return [...new Set(lists.flatMap(({ years }) => years))].sort((a, b) => b - a);
  }

  get lastYears(): number[] {
    return this.years.slice(0, DisplayInvoices.YEARS);
  }

  get types(): InvoicesType[] {
    const kinds: [InvoicesType, Metadata][] = [
      [InvoicesType.MONTHLY, this.monthlyMetadata],
      [InvoicesType.MANUAL, this.manualMetadata],
      [InvoicesType.PURCHASE, this.purchaseMetadata],
    ];
    return kinds.filter(([, { total }]) => total > 0).map(([type]) => type);
  }

  private get person() {
    return this.data?.consulterPersonne;
  }

  /** Resolves to whether an answer came, and nobody had asked anything else meanwhile. */
  private async load({ personId, n, skipMoratories, skipUnpaidInvoices, ...options }: FetchOptions) {
    if (personId && this.personId && personId !== this.personId) this.forget();
    const ownRequest = (this.latestRequest += 1);
    const isLatest = () => ownRequest === this.latestRequest;
    this.begin(personId, options.filters);
    try {
      if (!this.personId) throw new Error('Must provide a person id');
      const answer = await this.request({
        ...options,
        personId: this.personId,
        n: n || this.limit,
        skip: {
          moratories: skipMoratories,
          contract: this.hasContract,
          unpaidInvoices: skipUnpaidInvoices,
        },
      });
      if (isWorse(answer, this.response)) throw new AnswerError(answer.errors);
      const isSameList = this.askedFilters === this.shownFilters;
      const whole = isSameList ? keepKnown(answer, this.response) : answer;
      if (isLatest()) this.end({ ...whole, loading: false }, null);
      return isLatest();
    } catch (error) {
      if (isLatest()) this.end({ ...this.response, loading: false }, error as Error);
      return false;
    }
  }

  private begin(personId?: string, filters: InvoiceFilter[] = []) {
    this.askedFilters = filters.map(({ value }) => value).join();
    this.expectFetch();
    if (personId) this.personId = personId;
  }

  private end(response: InvoicesResponse, httpError: Error | null) {
    this.response = response;
    this.httpError = httpError;
    if (httpError) return;
    this.shownFilters = this.askedFilters;
    this.isOutdated = false;
  }
}
