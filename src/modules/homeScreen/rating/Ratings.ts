import { makeAutoObservable } from 'mobx';

import { getConfigParameter } from '@/core/config/appConfig';
import type { RatingModalFrequency } from '@/core/enums';
import { isDatePassed } from '@/core/utils/dates';
import { getFuturDate } from '@/core/utils/storedDates';

/** How long a customer may look around before the rating modal opens, in milliseconds. */
const ratingDelay = 10_000;

const firstNativePrompt = () =>
  getFuturDate(getConfigParameter('day_number_before_first_native_rating_modal') || 14);

/** When the customer is asked what they think of the application: in our own modal, and in the store's window. */
export class Ratings {
  /** From when on the modal opens again; empty until it has opened once. */
  openModalDate = '';
  nbOfLaunch = 0;
  /** The modal is open. */
  isOpenModalCount = false;
  nextNativeRatingPromptDate = firstNativePrompt();

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get nativeRatingPromptDate(): string {
    return this.nextNativeRatingPromptDate;
  }

  set nativeRatingPromptDate(date: string) {
    this.nextNativeRatingPromptDate = date;
  }

  /** Whether the store's own window for reviews may show. */
  shouldDisplayRatingPopIn(): boolean {
    return isDatePassed(this.nextNativeRatingPromptDate);
  }

  /** Counts the starts until the modal opens for the first time. */
  incrementConnectionCount(): void {
    this.nbOfLaunch += 1;
    if (!this.isThirdConnection()) return;
    setTimeout(this.openRatingModal, ratingDelay);
  }

  private openRatingModal(): void {
    this.openModalDate = new Date().toISOString();
    this.isOpenModalCount = true;
  }

  isThirdConnection(): boolean {
    return this.nbOfLaunch === (getConfigParameter('connexion_number_before_first_native_rating_modal') || 3);
  }

  isDateReachedRatingModal(): void {
    if (isDatePassed(this.openModalDate)) this.isOpenModalCount = true;
  }

  /** Closes the modal for as many months as the answer calls for. */
  closeOpenRatingModal(answer: RatingModalFrequency): void {
    this.isOpenModalCount = false;
    this.nbOfLaunch = 0;
    this.openModalDate = getFuturDate(getConfigParameter(answer) || 1, 'M');
  }

  /** Whoever rated need not rate again. */
  reset(): void {
    this.nbOfLaunch = 0;
    // The next customer is no answer to a question that this one has left open.
    if (this.isOpenModalCount) this.openModalDate = '';
    this.isOpenModalCount = false;
    this.nextNativeRatingPromptDate = firstNativePrompt();
  }
}
