import type { Android } from '../android/Android';

type Done = () => void;

/** @react-native-async-storage/async-storage: texts by key, which outlive the process. */
export function storage(android: Android) {
  const records = new Map<string, string>();

  android.turboModule('RNCAsyncStorage', () => ({
    getAllKeys: (done: Done) => android.callBack(done, null, [...records.keys()]),
    multiGet(keys: string[], done: Done) {
      const found = keys.map((key) => [key, records.get(key) ?? null]);
      android.callBack(done, null, found);
    },
    multiSet(pairs: [string, unknown][], done: Done) {
      if (pairs.some(([, value]) => typeof value !== 'string'))
        return android.callBack(done, { message: 'Invalid Value' });
      for (const [key, value] of pairs) records.set(key, value as string);
      android.callBack(done);
    },
    multiRemove(keys: string[], done: Done) {
      for (const key of keys) records.delete(key);
      android.callBack(done);
    },
  }));

  return { records };
}
