import { hasFailedField, markFailed, withFailuresOf } from '@/core/gateway/failedItems';
import type { Contract } from '@/core/types/contract';

const isQuantity = (name: string) => name.startsWith('quantite');

const readNumber = (text: string) => (text.trim() ? Number(text) : Number.NaN);

const isReadable = (item: unknown) =>
  typeof item !== 'object' ||
  item === null ||
  !Object.entries(item).some(
    ([name, value]) => isQuantity(name) && (Number.isNaN(value) || hasFailedField<string>(item, name)),
  );

const isSame = (one: unknown[], other: unknown[]) =>
  one.length === other.length && one.every((item, place) => item === other[place]);

const lengthOf = (field: unknown) => (Array.isArray(field) ? field.length : 0);

/**
 * Leaves out the counters whose quantities failed or can't be read: no gauge is better than a wrong one, and their list
 * then lacks items. A record in which nothing changes stays itself, as the gateway knows it.
 */
function withNumbers<Value>(value: Value): Value {
  if (Array.isArray(value)) {
    const items = (value as unknown[]).map(withNumbers).filter(isReadable);
    return isSame(items, value) ? value : (items as Value);
  }
  if (typeof value !== 'object' || value === null) return value;
  const names = Object.keys(value);
  const fields: unknown[] = Object.values(value);
  const read = fields.map((field, place) =>
    isQuantity(names[place]!) && typeof field === 'string' ? readNumber(field) : withNumbers(field),
  );
  if (isSame(read, fields)) return value;
  const copy = withFailuresOf(value, Object.fromEntries(names.map((name, place) => [name, read[place]])));
  names.forEach((name, place) => {
    if (lengthOf(read[place]) < lengthOf(fields[place])) markFailed(copy, name);
  });
  return copy as Value;
}

/** A line's record with numbers for its counters' quantities, which the gateway may write as texts. */
export const withReadQuantities = (contract: Contract): Contract =>
  withFailuresOf(contract, {
    ...contract,
    suiviConsoMobile: withNumbers(contract.suiviConsoMobile),
    suiviConsoFixe: withNumbers(contract.suiviConsoFixe),
  });
