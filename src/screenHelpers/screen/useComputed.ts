import { computed } from 'mobx';
import { useMemo } from 'react';
import type { DependencyList } from 'react';

/**
 * An answer of the stores for an observing row, which is drawn again only when its own answer changes:
 * `useComputed(() => store.currentId === id, [store, id])`.
 */
export function useComputed<Answer>(answer: () => Answer, dependencies: DependencyList): Answer {
  // eslint-disable-next-line react-hooks/exhaustive-deps -- the caller says what the answer depends on
  return useMemo(() => computed(answer), dependencies).get();
}
