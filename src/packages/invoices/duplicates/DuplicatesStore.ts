/*
 * Carries a request for duplicates from eligibility to confirmation. `fetchEligibility` loads the
 * modes on offer, the addresses and the link to post to; the selected rows and the reception mode
 * then make up the computed `duplicatesRequest`, which `postDuplicates` sends. Methods change the
 * selection, the chosen mode and the flags of the modals, while `fetched` and `sending` each track
 * their own progress. The eligibility has to be loaded before posting, as the link comes from it.
 */
import { makeAutoObservable, runInAction } from 'mobx';

import { Fetched } from '@/core/gateway/Fetched';
import { Sending } from '@/core/gateway/Sending';

import { getRequestMode } from '../billing/receptionModes';
import { untraced } from '../client';
import { DisplayReceptionMode, DocumentType, SelectDuplicates } from '../enums';
import type { InvoiceRow } from '../types';
import { mapAddress, mapCollector, mapReceptionMode } from './mappers';
import type { Eligibility, EligibilityAnswer } from './mappers';

type Selectable = Pick<InvoiceRow, 'id' | 'duplicate'>;

interface Requests {
  /**
   * The result is untyped, so `fetchEligibility` checks that it is an object before reading it.
   */
  request: (path: string) => Promise<unknown>;
  postRequest: (path: string, body: object) => Promise<void>;
}

/** A request for duplicates of monthly invoices: which ones, and how they reach the customer. */
export class DuplicatesStore {
  hasSelection = false;
  isReceptionModalActive = false;
  selectedMode: DisplayReceptionMode | undefined = undefined;
  isConfirmationModalActive = false;
  confirmationMessageMode: DisplayReceptionMode | undefined = undefined;

  /**
   * In the order of selection, with no id twice and at most `SelectDuplicates.LIMIT` rows.
   * `toggleSelected` keeps these rules.
   */
  private selection: Selectable[] = [];
  private readonly fetched = new Fetched<Eligibility | null>(untraced, 'duplicateEligibility');
  private readonly sending = new Sending(untraced, 'postDuplicates');

  constructor(private readonly requests: Requests) {
    // Binding lets a method be handed over as a callback without losing `this`. `requests` holds
    // no state to observe.
    makeAutoObservable<this, 'requests'>(this, { requests: false }, { autoBind: true });
  }

  get eligibility(): Eligibility | null {
    // Null means either that nothing is loaded yet or that the answer named no eligibility.
    return this.fetched.value ?? null;
  }

  get hasEligibility(): boolean {
    return this.eligibility !== null;
  }

  get hasPostDuplicatesError(): boolean {
    return this.sending.hasFailed;
  }

  get selected(): string[] {
    return this.selection.map(({ id }) => id);
  }

  get selectedDuplicates() {
    return this.selection.map(({ duplicate }) => duplicate);
  }

  get count(): number {
    return this.selection.length;
  }

  get modes() {
    return (this.eligibility?.modesReception ?? []).map(mapReceptionMode);
  }

  get paperAmount(): string {
    return this.modes.find(({ type }) => type === DisplayReceptionMode.PAPER)?.amount ?? '';
  }

  /** The customer's choice; without one, e-mail or else the only mode that there is. */
  get receptionMode(): DisplayReceptionMode | undefined {
    if (this.selectedMode) return this.selectedMode;
    if (this.modes.some(({ type }) => type === DisplayReceptionMode.EMAIL)) return DisplayReceptionMode.EMAIL;
    // Among several modes without e-mail nothing is assumed, and `duplicatesRequest` stays empty
    // until the customer chooses.
    return this.modes.length === 1 ? this.modes[0]?.type : undefined;
  }

  get getReceptionMode(): DisplayReceptionMode | undefined {
    return this.receptionMode;
  }

  get recepetionAddress() {
    const { adresseFacturation, emailContact, agenceRecouvrement } = this.eligibility ?? {};
    return {
      ...(adresseFacturation && { address: mapAddress(adresseFacturation) }),
      ...(emailContact && { email: emailContact }),
      ...(agenceRecouvrement && { collector: mapCollector(agenceRecouvrement) }),
    };
  }

  get duplicatesRequest(): object {
    // The empty object means that the request is not ready; `postDuplicates` recognises it by its
    // lack of keys and fails instead of sending it.
    if (!this.receptionMode || this.count === 0) return {};
    return {
      natureDocument: DocumentType,
      typeModeReception: getRequestMode(this.receptionMode),
      duplicatas: this.selectedDuplicates,
    };
  }

  get postDuplicateUrl(): string {
    return this.eligibility?._actions?.posterDemandeDuplicata?.action ?? '';
  }

  /** After a failure, what was known stays. */
  async fetchEligibility(path: string): Promise<void> {
    // Without a path nothing changes, not even the selection. With one, the selection and the
    // modals are cleared before loading, whether or not the load succeeds.
    if (!path) return;
    this.reset();
    await this.fetched.reload(async () => {
      const answer = await this.requests.request(path);
      // A null or primitive response counts as a failed load, whereas an object without
      // `eligibilite` is an answer and loads null.
      if (typeof answer !== 'object' || !answer) throw new Error('The response is no record');
      return (answer as EligibilityAnswer).duplicataDocument?.eligibilite ?? null;
    });
  }

  toggleSelection(): void {
    // Both entering and leaving the selection begin with no rows.
    this.resetSelection();
    this.hasSelection = !this.hasSelection;
  }

  resetSelection(): void {
    this.selection = [];
  }

  toggleSelected({ id, duplicate }: Selectable): void {
    // At the limit, a selected row can still be taken out, while a new one is ignored.
    if (this.selected.includes(id)) this.selection = this.selection.filter((row) => row.id !== id);
    else if (this.count < SelectDuplicates.LIMIT) this.selection.push({ id, duplicate });
  }

  toggleReceptionModal(): void {
    // The choice is dropped on closing as well as on opening, so whoever needs it afterwards must
    // have read it before.
    this.selectedMode = undefined;
    this.isReceptionModalActive = !this.isReceptionModalActive;
  }

  selectMode(mode: DisplayReceptionMode): void {
    this.selectedMode = mode;
  }

  /** Ends in the confirmation, which also reports a failure. Paper costs money: a second press sends nothing. */
  async postDuplicates(): Promise<void> {
    // Taken at the moment of the press, so what is sent and what is confirmed stay the same even
    // if the selection or the mode changes meanwhile.
    const { duplicatesRequest, postDuplicateUrl, receptionMode } = this;
    const { outcome } = await this.sending.send(() => {
      // Inside the callback, so that an ignored press leaves the mode of the running request
      // alone. The wrapper makes this an action of its own, whenever the callback runs.
      runInAction(() => (this.confirmationMessageMode = receptionMode));
      if (!postDuplicateUrl) throw new Error('Missing url');
      if (Object.keys(duplicatesRequest).length === 0) throw new Error('Empty request');
      return this.requests.postRequest(postDuplicateUrl, duplicatesRequest);
    });
    // A toggle for an ignored press would close the confirmation that the first press opens.
    if (outcome !== 'ignored') this.toggleConfirmationModal();
  }

  toggleConfirmationModal(shouldReset = false): void {
    // Closing the reception modal drops the chosen mode, which is why the confirmation has its own
    // copy. With paper chosen and e-mail also on offer, `receptionMode` falls back to e-mail here,
    // while `confirmationMessageMode` still says paper.
    if (this.isReceptionModalActive) this.toggleReceptionModal();
    this.isConfirmationModalActive = !this.isConfirmationModalActive;
    if (!this.isConfirmationModalActive) this.confirmationMessageMode = undefined;
    if (shouldReset) this.reset();
  }

  /** Starts over, and keeps the eligibility. */
  reset(): void {
    this.isReceptionModalActive = false;
    this.isConfirmationModalActive = false;
    this.selectedMode = undefined;
    this.confirmationMessageMode = undefined;
    this.hasSelection = false;
    this.resetSelection();
    this.sending.dismiss();
  }

  /** Forgets the person. Responses that are still on their way are dropped. */
  forget(): void {
    this.reset();
    // `reset` leaves the eligibility in place, so it has to be cleared separately.
    this.fetched.reset();
    this.sending.reset();
  }
}
