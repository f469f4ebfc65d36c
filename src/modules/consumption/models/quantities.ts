import type { Contract } from '@/core/types/contract';

const isQuantity = (name: string) => name.startsWith('quantite');

const readNumber = (text: string) => (text.trim() ? Number(text) : Number.NaN);

const isReadable = (item: unknown) =>
  typeof item !== 'object' ||
  item === null ||
  !Object.entries(item).some(([name, value]) => isQuantity(name) && Number.isNaN(value));

/** Leaves out the counters whose quantities can't be read: no gauge is better than a wrong one. */
function withNumbers<Value>(value: Value): Value {
  if (Array.isArray(value)) return (value as unknown[]).map(withNumbers).filter(isReadable) as Value;
  if (typeof value !== 'object' || value === null) return value;
  const fields = Object.entries(value as Record<string, unknown>).map(([name, field]): [string, unknown] => [
    name,
    isQuantity(name) && typeof field === 'string' ? readNumber(field) : withNumbers(field),
  ]);
  return Object.fromEntries(fields) as Value;
}

/** A line's record with numbers for its counters' quantities, which the gateway may write as texts. */
export const withReadQuantities = (contract: Contract): Contract => ({
  ...contract,
  suiviConsoMobile: withNumbers(contract.suiviConsoMobile),
  suiviConsoFixe: withNumbers(contract.suiviConsoFixe),
});
