import type { RootStore } from '@/core/stores';
import type { Maybe } from '@/core/types/Answered';

/** A store that shows one line and finds it among contracts of its own, those without a number too. */
export interface LineFollower {
  currentContractId: Maybe<string>;
}

/** The stores that are told of each line that is asked for. */
export const lineFollowers: ((stores: RootStore) => LineFollower)[] = [
  ({ consumptionStore }) => consumptionStore,
  ({ myLinesStore }) => myLinesStore,
];
