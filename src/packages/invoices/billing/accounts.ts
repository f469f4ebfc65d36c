import { hasFailedField } from '@/core/gateway/failedItems';
import { hasLosses } from '@/core/gateway/hasLosses';
import type { Maybe } from '@/core/types/Answered';

import { documentFields, historyFields } from '../list/failures';
import type { ByAccount } from '../types';

/** Whether something failed in a record on which an amount to pay depends. */
export const hasLostAmounts = (record: unknown): boolean =>
  hasLosses(record, [...documentFields, ...historyFields]);

/**
 * Whether what a field of the person tells of one billing account failed. What failed of another account is no loss of
 * this one.
 */
export function isAccountLost<Field extends string>(
  person: Maybe<Partial<Record<Field, Maybe<ByAccount<{ id?: Maybe<string> }>>>>>,
  field: Field,
  idAccount: Maybe<string>,
): boolean {
  if (hasFailedField(person, field)) return true;
  const list = person?.[field];
  const own = list?.comptesFacturation?.find(({ id }) => id === idAccount);
  return own ? hasLostAmounts(own) : hasFailedField(list, 'comptesFacturation');
}
