/*
 * Makes the timestamps and day labels of messages. A label is the upper-cased day and month, such
 * as "3 MARS" in a French locale, and is empty when the previous message falls on the same day.
 */
import { formatDateToISO, formatDateToString } from '@/core/utils/dateTexts';

import type { ChatMessage } from './messages';

export enum Format {
  DATE_MESSAGE_DAY_MONTH = 'd MMMM',
}

export const today = (): string => new Date().toISOString();

export const formatDateToUppercase = (date: string | undefined, format: Format): string =>
  formatDateToString(date, format).toUpperCase();

/** A label only when the day changes. */
export const getDateToDisplay = (previous: ChatMessage | undefined, date: string | undefined): string =>
  formatDateToISO(previous?.participant.updatedAt) === formatDateToISO(date)
    ? ''
    : formatDateToUppercase(date, Format.DATE_MESSAGE_DAY_MONTH);

/**
 * Counts from this device's clock: 90 gives the moment a minute and a half from now.
 */
export const addDurationFromNow = (seconds: number): Date => new Date(Date.now() + seconds * 1000);
