import { format } from '@/core/utils/money';

/** "99,90", for a text that has its own euro sign. */
export const amountText = (euros = 0): string => format(euros).replace(/\s*€$/, '');
