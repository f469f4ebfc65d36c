import { diff } from '@/core/utils/dates';
import { currentDate } from '@/core/utils/storedDates';

import type { RefreshRecord } from '../types';

const pauseInSeconds = 120;
const refreshesPerDay = 10;

/** What is recorded when a refresh is granted now; null when it is too soon, or one too many. */
export function nextRefresh({ lastRefresh, refreshCount }: RefreshRecord): RefreshRecord | null {
  if (diff(lastRefresh, 'days') > 0) return { lastRefresh: currentDate(), refreshCount: 0 };
  const isGranted = diff(lastRefresh, 'seconds') > pauseInSeconds && refreshCount < refreshesPerDay;
  return isGranted ? { lastRefresh: currentDate(), refreshCount: refreshCount + 1 } : null;
}
