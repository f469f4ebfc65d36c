import type { Maybe } from '@/core/types/Answered';

export interface MetaInfo<Value = unknown> {
  key?: string | null;
  value?: Value;
}

/** A notice brings its parameters as a list of pairs. The last pair of a key wins. */
export const transformMetaInfos = <Value>(
  metaInfos: Maybe<MetaInfo<Value>[]>,
): Record<string, Value | undefined> =>
  Object.fromEntries((metaInfos ?? []).flatMap(({ key, value }) => (key == null ? [] : [[key, value]])));
