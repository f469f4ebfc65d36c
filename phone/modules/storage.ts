import type { Android } from '../android/Android';

type Done = () => void;

const megabyte = 1024 * 1024;
const databaseSize = 6 * megabyte;
/** A larger row can be written, but does not fit the cursor that reads it. */
const cursorSize = 2 * megabyte;

const sizeOf = (texts: Iterable<string>) => Buffer.byteLength([...texts].join(''));

/** @react-native-async-storage/async-storage: texts by key in SQLite, which outlive the process. */
export function storage(android: Android) {
  const records = new Map<string, string>();
  const refuse = (done: Done, message: string) => android.callBack(done, { message }, null);

  android.turboModule('RNCAsyncStorage', () => ({
    getAllKeys: (done: Done) => android.callBack(done, null, [...records.keys()]),
    multiGet(keys: string[], done: Done) {
      if (keys.some((key) => sizeOf([records.get(key) ?? '']) > cursorSize))
        return refuse(done, 'Row too big to fit into CursorWindow');
      // The keys that are missing come last.
      const found = keys.filter((key) => records.has(key)).map((key) => [key, records.get(key)]);
      const missing = keys.filter((key) => !records.has(key)).map((key) => [key, null]);
      android.callBack(done, null, [...found, ...missing]);
    },
    /** One transaction: all are written, or none. */
    multiSet(pairs: [string, string | null][], done: Done) {
      if (pairs.some(([, value]) => typeof value !== 'string')) return refuse(done, 'Invalid Value');
      const written = pairs as [string, string][];
      if (sizeOf(new Map([...records, ...written]).values()) > databaseSize)
        return refuse(done, 'database or disk is full');
      for (const [key, value] of written) records.set(key, value);
      android.callBack(done);
    },
    multiRemove(keys: string[], done: Done) {
      for (const key of keys) records.delete(key);
      android.callBack(done);
    },
  }));

  return {
    records,
    /** The library deletes a database that it can't open, and goes on with an empty one. */
    breakDatabase: () => records.clear(),
  };
}
