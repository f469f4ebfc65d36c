import type { GraphAnswer, GraphError } from './GraphClient';

type Path = NonNullable<GraphError['path']>;

const emptiedCode = 'LIST_LEFT_EMPTY';

/** Whether the error stands for a list all of whose items failed. Its path is that of the list. */
export const isEmptiedList = ({ extensions }: GraphError): boolean => extensions?.code === emptiedCode;

const recordsWithLosses = new WeakSet<object>();

/**
 * Whether a list of this record lost items, or all of them: `hasLostItems(contract.options)`. It knows the
 * records of an answer themselves, not their copies nor what was stored.
 */
export const hasLostItems = (record: object | null | undefined): boolean =>
  !!record && recordsWithLosses.has(record);

const failedFields = new WeakMap<object, Set<string>>();

/**
 * Whether this field of a record failed, in whole or in part: then its null isn't the operator's "none". It knows
 * the same records as `hasLostItems`.
 */
export const hasFailedField = <Name extends string>(
  record: Partial<Record<Name, unknown>> | null | undefined,
  name: Name,
): boolean => !!record && (failedFields.get(record)?.has(name) ?? false);

/** An amount of a record. Without one there is nothing to pay, unless it failed: then nobody knows. */
export const amountOf = <Name extends string>(
  record: Partial<Record<Name, number | null>> | null | undefined,
  name: Name,
): number | undefined => record?.[name] ?? (hasFailedField(record, name) ? undefined : 0);

const isShorter = (cleaned: unknown, original: unknown): boolean =>
  Array.isArray(original) && (cleaned as unknown[] | null)?.length !== original.length;

const isWithin = (path: Path, { path: errorPath }: GraphError): boolean =>
  path.every((step, index) => errorPath?.[index] === step);

/**
 * GraphQL reports an item that failed as a null in its list. Such items are dropped here, so that no store
 * or screen meets one. A list that loses all its items becomes null, like any field that failed: an empty
 * list always means that the operator has none.
 *
 * The gateway's errors stay as they are, so the indexes in their paths still count the dropped items. An
 * error is added for each list that was left empty, and for each dropped item that had none.
 */
export function dropFailedItems<Data>({ data, errors = [] }: GraphAnswer<Data>): GraphAnswer<Data> {
  const allErrors = [...errors];

  function cleanList(list: unknown[], path: Path): unknown[] | null {
    const kept = list.flatMap((item, index) => {
      const itemPath = [...path, index];
      const cleaned = clean(item, itemPath);
      if (cleaned !== null) return [cleaned];
      const isReported = allErrors.some((error) => isWithin(itemPath, error));
      if (!isReported) allErrors.push({ message: 'An item of the list is missing', path: itemPath });
      return [];
    });
    if (kept.length > 0 || list.length === 0) return kept;
    allErrors.push({ message: 'Every item of the list failed', path, extensions: { code: emptiedCode } });
    return null;
  }

  function clean(value: unknown, path: Path): unknown {
    if (Array.isArray(value)) return cleanList(value, path);
    if (typeof value !== 'object' || value === null) return value;
    const record: Record<string, unknown> = { ...value };
    for (const [name, field] of Object.entries(value)) {
      const fieldPath = [...path, name];
      record[name] = clean(field, fieldPath);
      const hasLosses = isShorter(record[name], field);
      if (hasLosses) recordsWithLosses.add(record);
      if (hasLosses || (field === null && errors.some((error) => isWithin(fieldPath, error)))) {
        failedFields.set(record, (failedFields.get(record) ?? new Set()).add(name));
      }
    }
    return record;
  }

  const cleanedData = data && (clean(data, []) as Data);
  return { ...(cleanedData && { data: cleanedData }), ...(allErrors.length > 0 && { errors: allErrors }) };
}
