import type { Maybe } from '@/core/types/Answered';
import { DATE } from '@/core/utils/datePatterns';
import { formatDate as formatInParis } from '@/core/utils/dateTexts';

/** A date as the packages show it: "04/05/2026". */
export const formatDate = (date: Maybe<string>): string => formatInParis(date, { format: DATE });
