import { runInAction } from 'mobx';

import type { MigratedStores } from './MigratedStores';
import { quietly } from './quietly';

/** The tour of the home screen is new, so everyone gets to see it. */
function showHomeTour({ authStore }: MigratedStores): void {
  if (authStore.homeTourStatus) runInAction(() => (authStore.homeTourStatus = false));
}

export const migration24 = {
  '24.0.0': { fn: quietly(showHomeTour) },
  // The phone subscribes to pushes afresh.
  '24.5.0': { fn: ({ deepLinkStore }: MigratedStores) => deepLinkStore.setOldToken('') },
};
