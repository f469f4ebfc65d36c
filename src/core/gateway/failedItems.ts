import type { GraphAnswer, GraphError } from './GraphClient';

type Path = NonNullable<GraphError['path']>;

const failedFields = new WeakMap<object, string[]>();

/** Notes that a field of a record failed, as an answer's errors do. */
export const markFailed = (record: object, name: string) =>
  failedFields.set(record, [...(failedFields.get(record) ?? []), name]);

/**
 * Whether this field of a record failed, in whole or in part: then its null isn't the operator's "none", and its list
 * lacks items. It knows the records of an answer themselves, those that a restart gives back, and copies made by
 * `withFailuresOf`.
 */
export const hasFailedField = <Name extends string>(
  record: Partial<Record<Name, unknown>> | null | undefined,
  name: Name,
): boolean => !!record && !!failedFields.get(record)?.includes(name);

/** The same for a field that stands in a record of its own: `hasFailedIn(line, 'options', 'items')`. */
export const hasFailedIn = <
  Owner extends object,
  Name extends keyof Owner & string,
  Part extends keyof NonNullable<Owner[Name]> & string,
>(
  owner: Owner | null | undefined,
  name: Name,
  part: Part,
): boolean =>
  hasFailedField<string>(owner, name) || hasFailedField<string>(owner?.[name] as object | undefined, part);

/** Lets a copy of a record know the same failures, and gives it back. */
export function withFailuresOf<Copy extends object>(record: object, copy: Copy): Copy {
  const failed = failedFields.get(record);
  if (failed) failedFields.set(copy, failed);
  return copy;
}

/** GraphQL keeps names with two underscores to itself, so no field of an answer is called so. */
const storedName = '__failures';

/** For `JSON.stringify`: writes with a record which of its fields failed. `readFailures` gives that back. */
export function writeFailures(_name: string, value: unknown): unknown {
  const failed = typeof value === 'object' && value !== null && failedFields.get(value);
  return failed ? { ...value, [storedName]: failed } : value;
}

/** For `JSON.parse`. */
export function readFailures(_name: string, value: unknown): unknown {
  if (typeof value !== 'object' || value === null || !(storedName in value)) return value;
  const { [storedName]: failed, ...record } = value;
  failedFields.set(record, failed as string[]);
  return record;
}

/** An amount of a record. Without one there is nothing to pay, unless it failed: then nobody knows. */
export const amountOf = <Name extends string>(
  record: Partial<Record<Name, number | null>> | null | undefined,
  name: Name,
): number | undefined => record?.[name] ?? (hasFailedField(record, name) ? undefined : 0);

const isWithin = (path: Path, { path: errorPath }: GraphError): boolean =>
  path.every((step, index) => errorPath?.[index] === step);

/**
 * GraphQL reports an item that failed as a null in its list. All nulls of lists are dropped here, so that no store
 * or screen meets one. A null without an error is an item that doesn't exist, and nobody misses it. A list that
 * errors left empty becomes null, like any field that failed: an empty list always means that the operator has none.
 *
 * The gateway's errors stay as they are, so the indexes in their paths still count the dropped items.
 */
export function dropFailedItems<Data>({ data, errors = [] }: GraphAnswer<Data>): GraphAnswer<Data> {
  const hasFailed = (path: Path) => errors.some((error) => isWithin(path, error));

  function cleanList(list: unknown[], path: Path): { items: unknown[] | null; hasLosses: boolean } {
    let hasLosses = false;
    const items = list.flatMap((item, index) => {
      const itemPath = [...path, index];
      const cleaned = clean(item, itemPath);
      if (cleaned !== null) return [cleaned];
      hasLosses ||= hasFailed(itemPath);
      return [];
    });
    return { items: hasLosses && items.length === 0 ? null : items, hasLosses };
  }

  function clean(value: unknown, path: Path): unknown {
    if (Array.isArray(value)) return cleanList(value, path).items;
    if (typeof value !== 'object' || value === null) return value;
    const record: Record<string, unknown> = { ...value };
    for (const [name, field] of Object.entries(value)) {
      const fieldPath = [...path, name];
      if (Array.isArray(field)) {
        const { items, hasLosses } = cleanList(field, fieldPath);
        record[name] = items;
        if (hasLosses) markFailed(record, name);
      } else {
        record[name] = clean(field, fieldPath);
        if (field === null && hasFailed(fieldPath)) markFailed(record, name);
      }
    }
    return record;
  }

  const cleanedData = data && (clean(data, []) as Data);
  return { ...(cleanedData && { data: cleanedData }), ...(errors.length > 0 && { errors }) };
}
