import { hasFailedField, markFailed, withFailuresOf } from '@/core/gateway/failedItems';
import { isRecord } from '@/core/persistence/readRecord';
import type { Contract } from '@/core/types/contract';

const isQuantity = (name: string) => name.startsWith('quantite');

const readNumber = (text: string) => (text.trim() ? Number(text) : Number.NaN);

const isReadable = (item: unknown) =>
  !isRecord(item) ||
  !Object.entries(item).some(
    ([name, value]) => isQuantity(name) && (Number.isNaN(value) || hasFailedField(item, name)),
  );

const lengthOf = (field: unknown) => (Array.isArray(field) ? field.length : 0);

/**
 * Leaves out the counters whose quantities failed or can't be read: no gauge is better than a wrong one, and their list
 * then lacks items.
 */
function withNumbers<Value>(value: Value): Value {
  if (Array.isArray(value)) return value.map(withNumbers).filter(isReadable) as Value;
  if (!isRecord(value)) return value;
  const copy: Record<string, unknown> = withFailuresOf(value, {});
  for (const [name, field] of Object.entries(value)) {
    copy[name] = isQuantity(name) && typeof field === 'string' ? readNumber(field) : withNumbers(field);
    if (lengthOf(copy[name]) < lengthOf(field)) markFailed(copy, name);
  }
  return copy as Value;
}

/** A line's record with numbers for its counters' quantities, which the gateway may write as texts. */
export const withReadQuantities = (contract: Contract): Contract =>
  withFailuresOf(contract, {
    ...contract,
    suiviConsoMobile: withNumbers(contract.suiviConsoMobile),
    suiviConsoFixe: withNumbers(contract.suiviConsoFixe),
  });
