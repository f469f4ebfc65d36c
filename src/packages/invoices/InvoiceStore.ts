/*
 * Holds the answers to two requests in turn, where the second is built from the first: `fetch`
 * brings the invoice, whose ids `fetchLetterings` then sends along. Only the two raw answers are
 * state. The rest is computed from them by MobX, so a reset or a new answer reaches each derived
 * value without further bookkeeping. Sums flow from the invoice's `edps`, matched with the
 * payments of the letterings, through `paymentElements` to `amount` and `shouldPay`.
 */
import { makeAutoObservable } from 'mobx';

import { AnswerError, Incomplete } from '@/core/gateway/ask';
import { Fetched } from '@/core/gateway/Fetched';
import type { GraphAnswer } from '@/core/gateway/GraphClient';
import type { Maybe } from '@/core/types/Answered';
import { addEuros } from '@/core/utils/money';

import { hasLostAmounts, isAccountLost } from './billing/accounts';
import { getContractsWithLines, getSarvoContract, hasOnlyLandline } from './billing/contracts';
import { getLines } from './billing/invoices';
import { untraced } from './client';
import * as history from './detail/history';
import { mapInvoiceDetails } from './detail/mappers';
import * as read from './detail/read';
import { ClientStatus, InvoicesStatus } from './enums';
import type { InvoiceAnswer, LetteringsAnswer } from './types';

interface Wanted {
  id: string;
  personId: string;
}

interface Requests {
  request: (wanted: Wanted) => Promise<GraphAnswer<InvoiceAnswer>>;
  letteringsRequest: (wanted: Wanted & { ids: string[] }) => Promise<GraphAnswer<LetteringsAnswer>>;
  migrationDate: string;
}

/**
 * One invoice with all that is known of it. It takes two requests, the invoice and then its letterings: only once it
 * `isComplete` do its status, amounts and history mean anything.
 */
export class InvoiceStore {
  /**
   * The requested id is kept beside the answer, so that `id` changes together with the data it
   * belongs to.
   */
  private readonly response = new Fetched<GraphAnswer<InvoiceAnswer> & { id: string }>(untraced, 'invoice');
  private readonly letteringsData = new Fetched<GraphAnswer<LetteringsAnswer>>(untraced, 'letterings');

  constructor(private readonly settings: Requests) {
    // `settings` is private, so it has to be named in the type argument before it can be left out
    // of what is observed. With `autoBind`, the methods can be handed over as bare callbacks.
    makeAutoObservable<this, 'settings'>(this, { settings: false }, { autoBind: true });
  }

  /** Never rejects. Whatever was held or on its way before is dropped, unless it is this same invoice. */
  async fetch(wanted: Wanted): Promise<void> {
    // The id is that of the held answer, so before the first one arrives this resets too.
    if (wanted.id !== this.id) this.reset();
    // Dropped even for the same invoice, as they were requested with ids read from the earlier
    // answer.
    this.letteringsData.reset();
    await this.response.reload(async () => {
      // Thrown within the callback, so that `reload` deals with it. Before that call, it would
      // make `fetch` reject.
      if (!wanted.personId) throw new Error('Must provide a person id');
      if (!wanted.id) throw new Error('Must provide an invoice id');
      const response = { ...(await this.settings.request(wanted)), id: wanted.id };
      // An answer that lacks the invoice counts as a failure, even if it carries other data.
      if (!read.getInvoiceById(wanted.id, response.data)) throw new Error('Request failed');
      // With an amount lost, the answer is still passed on, together with its error, instead of
      // being thrown away.
      return read.isAmountLost(wanted.id, response.data)
        ? new Incomplete(response, new AnswerError(response.errors))
        : response;
    });
  }

  /** Follows a `fetch`, and never rejects. It does nothing once another invoice is held. */
  async fetchLetterings(wanted: Wanted): Promise<void> {
    // With no invoice held, the call goes on to the check below, so that it ends as an error and
    // not in silence.
    if (this.id && wanted.id !== this.id) return;
    await this.letteringsData.load(async () => {
      if (!wanted.personId) throw new Error('Must provide a person id');
      if (!this.id) throw new Error('No invoice id available');
      const response = await this.settings.letteringsRequest({ ...wanted, ids: this.historyIds });
      const { data, errors } = response;
      // Errors alone don't refuse an answer: if `situationFinanciere` is there, it is kept and
      // `hasHistoryError` looks through its errors. An answer without data is refused even when it
      // lists none.
      const isRefused = !data || (!!errors?.length && !data.consulterPersonne?.situationFinanciere);
      if (isRefused || isAccountLost(data.consulterPersonne, 'situationFinanciere', this.accountId))
        throw new AnswerError(errors);
      return response;
    });
  }

  reset(): void {
    this.response.reset();
    this.letteringsData.reset();
  }

  // The requests

  get id(): string {
    return this.response.value?.id ?? '';
  }

  get data() {
    return this.response.value?.data;
  }

  get errors() {
    return this.response.value?.errors;
  }

  get httpError(): unknown {
    // The letterings' error shows only while the invoice's own request has none.
    return this.response.error ?? this.letteringsData.error ?? null;
  }

  get loading(): boolean {
    return this.response.isLoading;
  }

  get loadingLetterings(): boolean {
    return this.letteringsData.isLoading;
  }

  get isComplete(): boolean {
    // Between the two requests nothing is loading, yet this is still false.
    return this.response.isLoaded && this.letteringsData.isLoaded;
  }

  get hasHistoryError(): boolean {
    return [this.errors, this.letteringsData.value?.errors].some(read.findHistoryError);
  }

  get isHistoryKnown(): boolean {
    // Being loaded isn't enough, since `fetchLetterings` accepts some answers that have errors.
    return this.letteringsData.isLoaded && !this.hasHistoryError;
  }

  // The invoice

  /** Something that it lists, or its total, failed. What is left to pay doesn't depend on these. */
  get hasLostCharges(): boolean {
    return hasLostAmounts(this.invoiceData);
  }

  get duplicateLink() {
    return this.data?.consulterPersonne?.factures?.duplicata?.[0]?.href;
  }

  get contracts() {
    const { contratsSignes, contratsUtilises } = this.data?.consulterPersonne ?? {};
    // An empty list of signed contracts still wins over the used ones: `??` passes over null and
    // undefined only.
    return contratsSignes?.items ?? contratsUtilises?.items ?? [];
  }

  get invoiceData() {
    return read.getInvoiceById(this.id, this.data);
  }

  get accountId() {
    return read.getAccountId(this.id, this.data);
  }

  get invoice() {
    const { accountId, contracts, invoiceData, payments } = this;
    const { migrationDate } = this.settings;
    // The payments come from the letterings, so an invoice mapped before those arrive is mapped
    // again afterwards.
    return invoiceData && mapInvoiceDetails(invoiceData, { accountId, contracts, payments, migrationDate });
  }

  get contractsFromLines() {
    return getContractsWithLines(this.contracts, this.invoice?.lines ?? []);
  }

  get contractId() {
    // Undefined when the lines lead to no contract or to several, as no single one can then stand
    // for the invoice.
    return this.contractsFromLines.length === 1 ? this.contractsFromLines[0]?.id : undefined;
  }

  get hasOnlyLandline(): boolean {
    return this.contractsFromLines.length > 0 && hasOnlyLandline(this.contractsFromLines);
  }

  get sarvoContract() {
    return this.invoiceData && getSarvoContract(this.contracts, getLines(this.invoiceData));
  }

  // What there is to pay

  get payments() {
    return read.getPayments(this.letteringsData.value?.data);
  }

  get paymentElements() {
    return read.getPaymentElements(this.id, this.invoiceData?.edps, this.payments);
  }

  get paymentAction() {
    return this.accountId ? read.getPaymentAction(this.data, this.accountId) : undefined;
  }

  get due(): number {
    // Disputed sums are still in here; `leftOf` takes them off.
    return read.getDue(this.paymentElements);
  }

  /** What the customer disputes of it, and isn't asked for. */
  get disputed(): number {
    return read.getDisputed(this.data, this.paymentElements);
  }

  /** What a payment by card settles: not what the bank is debiting already. */
  get payableElements() {
    return this.paymentElements.filter(({ statutClient }) => statutClient !== ClientStatus.IN_PROGRESS);
  }

  /** What a payment is charged. */
  get amount(): number {
    return this.leftOf(this.payableElements.map(({ id }) => id));
  }

  get shouldPay(): boolean {
    const status = this.invoice?.status;
    const isOwed = status === InvoicesStatus.UNPAID || status === InvoicesStatus.PENDING;
    // Completeness matters because status and amount both draw on the letterings. The amount can
    // be 0 on an owed invoice, for instance when all its sums are in progress.
    return this.isComplete && isOwed && !!this.paymentAction && this.amount > 0;
  }

  /** What is left to pay of those of its sums that have these ids. */
  leftOf(ids: Maybe<string>[]): number {
    // It goes through the elements and not the ids, so an id given twice counts once and an
    // unknown one adds nothing.
    const elements = this.paymentElements.filter(({ id }) => ids.includes(id));
    // With 50 due and 20 of it disputed, this adds 50 and -20, and 30 is left.
    return addEuros([read.getDue(elements), -read.getDisputed(this.data, elements)]);
  }

  // What was paid

  get historyIds(): string[] {
    // The same list serves to request the letterings and to pick them out afterwards, so a change
    // here affects both.
    return this.id ? [this.id, ...read.getEdpsIds(this.invoiceData?.edps)] : [];
  }

  get letterings() {
    return history.getLetterings(this.historyIds, this.payments);
  }

  get letteringsReferences() {
    return this.letterings.map(({ reference }) => reference);
  }

  get letteringsPayments() {
    // Looked up in the invoice's answer, by references found in the letterings' answer: the
    // history needs both.
    return history.getLetteringsPayments(this.data, this.letteringsReferences);
  }

  get historyItems() {
    return history.latestFirst(history.getHistoryItems(this.letterings, this.letteringsPayments));
  }
}
