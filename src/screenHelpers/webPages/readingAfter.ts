import once from 'lodash/once';

import { onRecovery } from '@/core/session/recoveries';
import type { RootStore } from '@/core/stores';

import type { PageRequest } from './PageRequest';

/** What a page that was left may have changed is read again, once, and only for the person who opened it. */
export function readingAfter({ kaleon, signOuts }: RootStore, read: PageRequest['readAfter']) {
  const isLasting = signOuts.watch();
  const readAgain = once(async () => {
    if (read && isLasting()) await read();
  });
  const run = () => void readAgain().catch((error: unknown) => kaleon.traceError(error, 'readAfter'));
  return {
    run,
    /** For a page in the system's browser, which doesn't say when it is left. */
    runOnReturn(): void {
      if (!read) return;
      const end = onRecovery(() => {
        end();
        run();
      });
    },
  };
}
