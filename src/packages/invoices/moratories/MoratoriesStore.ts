/*
 * Keeps the raw answers about payment plans and derives from them, on reading, the rows grouped by
 * month. Opening a plan stores its row, from which the visible instalments and the links for more
 * are computed. The two visible counts limit what is shown and never change the row itself. Beside
 * this, the store holds the state of a payment error and its modal.
 */
import { makeAutoObservable, observableRef } from 'mobx';

import type { AnsweredList } from '@/core/types/Answered';
import { DATE_MONTH_YEAR_FULL } from '@/core/utils/datePatterns';
import { group } from '@/core/utils/values';

import { formatDate } from '../billing/formats';
import { DisplayMoratories } from '../enums';
import type { BilledContract, BillingAccount, ByAccount, Instalment, MoratoryAccount } from '../types';
import { moratoryToTable } from './mappers';
import type { MoratoryRow } from './mappers';

/** The person's payment plans, and the one that is open. A caller fills it from the response about invoices. */
export class MoratoriesStore {
  /**
   * The store's own methods only ever empty this; setMoratories doesn't touch it.
   */
  personId = '';
  visibleNextMoratories: number = DisplayMoratories.NEXT;
  visiblePaidMoratories: number = DisplayMoratories.PAID;
  contracts: BilledContract[] = [];
  moratories: ByAccount<MoratoryAccount> = { comptesFacturation: [] };
  billingAccounts: AnsweredList<BillingAccount> = { items: [] };
  hasPaymentError = false;
  isActivePaymentErrorModal = false;
  currentMoratory: MoratoryRow | undefined = undefined;

  /**
   * The four refs are observed by reference: their contents aren't tracked, so a change must come
   * as a new object, not as an edit in place. With autoBind, methods can be handed over as
   * callbacks without losing "this".
   */
  constructor() {
    makeAutoObservable(
      this,
      {
        contracts: observableRef,
        moratories: observableRef,
        billingAccounts: observableRef,
        currentMoratory: observableRef,
      },
      { autoBind: true },
    );
  }

  get isModalOpened(): boolean {
    return !!this.currentMoratory;
  }

  get hasMoratories(): boolean {
    return this.rows.length > 0;
  }

  /** By the month in which each plan was made. */
  get displayMoratories(): Record<string, MoratoryRow[]> {
    return group(this.rows, ({ date }) => formatDate(date, DATE_MONTH_YEAR_FULL));
  }

  /**
   * A count beyond the length shows all that there are; with no open plan the list is empty.
   */
  get nextMoratories(): Instalment[] {
    return this.currentMoratory?.nextMoratories.slice(0, this.visibleNextMoratories) ?? [];
  }

  get paidMoratories(): Instalment[] {
    return this.currentMoratory?.paidMoratories.slice(0, this.visiblePaidMoratories) ?? [];
  }

  /**
   * Compares the full list with the visible part: 4 instalments with 3 shown give true, and with 4
   * shown false. Without an open plan both are 0, so there is no link.
   */
  get hasNextLink(): boolean {
    return (this.currentMoratory?.nextMoratories.length ?? 0) > this.nextMoratories.length;
  }

  get hasPaidLink(): boolean {
    return (this.currentMoratory?.paidMoratories.length ?? 0) > this.paidMoratories.length;
  }

  /**
   * The three belong together, because each row joins a plan with its account and contracts; as
   * one action, observers see them change at once. An open plan keeps the row that it was opened
   * with.
   */
  setMoratories(
    moratories: ByAccount<MoratoryAccount>,
    billingAccounts: AnsweredList<BillingAccount>,
    contracts: BilledContract[],
  ): void {
    this.moratories = moratories;
    this.billingAccounts = billingAccounts;
    this.contracts = contracts;
  }

  setMoratoryModal(row: MoratoryRow): void {
    this.currentMoratory = row;
  }

  resetMoratoryModal(): void {
    this.currentMoratory = undefined;
  }

  /**
   * The count is the new limit, not a number to add to the old one.
   */
  setVisibleNextMoratories(count: number): void {
    this.visibleNextMoratories = count;
  }

  setVisiblePaidMoratories(count: number): void {
    this.visiblePaidMoratories = count;
  }

  /**
   * An error also opens the modal, but clearing the error leaves the modal as it is; closing it is
   * a separate step.
   */
  setPaymentError(hasError: boolean): void {
    this.hasPaymentError = hasError;
    if (hasError) this.isActivePaymentErrorModal = true;
  }

  togglePaymentErrorModal(): void {
    this.isActivePaymentErrorModal = !this.isActivePaymentErrorModal;
  }

  /** Forgets the person. */
  forget(): void {
    this.personId = '';
    this.setMoratories({ comptesFacturation: [] }, { items: [] }, []);
    this.resetMoratoryModal();
    this.visibleNextMoratories = DisplayMoratories.NEXT;
    this.visiblePaidMoratories = DisplayMoratories.PAID;
    this.hasPaymentError = false;
    this.isActivePaymentErrorModal = false;
  }

  /**
   * Accounts with an empty or missing list of plans are dropped here, so hasMoratories and
   * displayMoratories agree on what counts.
   */
  private get rows(): MoratoryRow[] {
    return (this.moratories.comptesFacturation ?? [])
      .filter(({ moratoires }) => moratoires?.length)
      .map((account) => moratoryToTable(account, this.billingAccounts.items, this.contracts));
  }
}
