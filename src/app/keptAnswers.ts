import type { RootStore } from '@/core/stores';

import { storeRows } from './stores';

/** A store whose record holds answers of the operator. Having the method is all it takes to join. */
interface KeepsAnswers {
  /** Forgets what can be loaded again, and has it loaded again. Never the sign-in, names or choices. */
  forgetKeptAnswers(): void;
}

export const keepsAnswers = (store: object): store is KeepsAnswers => 'forgetKeptAnswers' in store;

/** Goes through every store, also after one that failed. */
export function forgetKeptAnswers(root: RootStore): void {
  for (const { member } of storeRows) {
    try {
      const store: object = root[member];
      if (keepsAnswers(store)) store.forgetKeptAnswers();
    } catch (error) {
      root.kaleon.traceError(error, 'forgetKeptAnswers');
    }
  }
}
