import type { PartialAppContext } from '@/core/appContext';
import { DeepLinkStore } from '@/core/deepLinks/DeepLinkStore';
import type { Stores } from '@/core/stores';

/** One row builds one store. A store may use those of the rows above it. */
interface Row<Member extends keyof Stores> {
  member: Member;
  make(context: PartialAppContext): Stores[Member];
}

const row = <Member extends keyof Stores>(member: Member, make: Row<Member>['make']): Row<Member> => ({
  member,
  make,
});

/** Every store, in the order in which they are built. A feature adds its row in its place. */
export const storeRows = [
  // A push may have been pressed before any screen existed: its link waits in the store that it made.
  row('deepLinkStore', (context) => (context.deepLinkStore ??= new DeepLinkStore())),
];
