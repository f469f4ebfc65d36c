import { autorun, isObservableMap, runInAction } from 'mobx';

import { writeFailures } from '@/core/gateway/failedItems';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import { storage } from '@/platform/storage';

import { isRecord, readRecord } from './readRecord';
import type { StoredRecord } from './readRecord';

/** Works for the maps of stores and for plain ones. */
const isMap = (value: unknown): value is Map<string, unknown> =>
  value instanceof Map || isObservableMap(value);

/** Code relies on a list being a list, and a record a record. Other fields may be null, and tell no kind. */
function isOfSameKind(own: unknown, stored: unknown): boolean {
  if (Array.isArray(own)) return Array.isArray(stored);
  return !isRecord(own) || isRecord(stored);
}

function fill(fields: StoredRecord, names: readonly string[], record: StoredRecord): void {
  for (const name of names) {
    const value = record[name];
    if (!Object.hasOwn(record, name) || !isOfSameKind(fields[name], value)) continue;
    fields[name] = isMap(fields[name]) ? new Map(Object.entries(value as StoredRecord)) : value;
  }
}

const writeRecord = (fields: StoredRecord, names: readonly string[]): string =>
  JSON.stringify(
    Object.fromEntries(
      names.map((name) => {
        const value = fields[name];
        return [name, isMap(value) ? Object.fromEntries(value) : value];
      }),
    ),
    writeFailures,
  );

/** Writes texts under a key one after the other, and leaves out those that a later one replaces. */
function createWriter(key: string, stored: string | null, onError: (error: unknown) => void) {
  let latest = stored;
  let writing = Promise.resolve();
  return (text: string): void => {
    if (text === latest) return;
    latest = text;
    writing = writing.then(() => (text === latest ? storage.setItem(key, text) : undefined)).catch(onError);
  };
}

/** Fills a store with what was read, and keeps it stored from then on. Tells whether that could be read. */
type GiveBack = (store: object) => boolean;

/** The half of `hydrate` that takes time, for a store that may not be there yet. Always settles. */
export async function readStored(key: string, kaleon: KaleonHandler): Promise<GiveBack> {
  const trace = (error: unknown) => kaleon.traceError(error, 'hydrate', { key });

  let stored: string | null;
  try {
    stored = await storage.getItem(key);
  } catch (error) {
    // Nothing is saved in this run, so that what could not be read is still there for the next one.
    trace(error);
    return () => false;
  }

  return (store) => {
    const fields = store as StoredRecord;
    const { persisted = [] } = store.constructor as { persisted?: readonly string[] };
    const record = readRecord(stored);
    if (record) runInAction(() => fill(fields, persisted, record));
    else trace({ message: 'The stored record is unreadable' });

    // The first save comes at once: later versions must find what this one started with.
    const write = createWriter(key, stored, trace);
    autorun(() => write(writeRecord(fields, persisted)), { scheduler: queueMicrotask });
    return record !== undefined;
  };
}

/**
 * Gives a store back what an earlier run stored under a key, and keeps it stored from then on.
 *
 * A store's class lists the fields that survive a restart:
 *
 *     static readonly persisted = ['stubsScope', '_person'];
 *
 * They are stored as one record under these names. Installed applications hold such records, so a listed
 * field keeps its name for ever; where another one reads better, an accessor offers it. A map is stored as a
 * record. What failed in an answer of the gateway is kept with it: it is no "none" after the restart either.
 * A list or a record stays the store's own when the stored value is of another kind. Secrets are never listed:
 * they belong in the keychain.
 *
 * Always settles: true when what was stored could be read, or when there was nothing.
 */
export async function hydrate(key: string, store: object, kaleon: KaleonHandler): Promise<boolean> {
  return (await readStored(key, kaleon))(store);
}
