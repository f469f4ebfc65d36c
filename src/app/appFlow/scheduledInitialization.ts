import chunk from 'lodash/chunk';

import type { Loader, LoadRequest } from '@/core/gateway/Loader';
import type { IsLasting } from '@/core/session/SignOuts';
import { waitAtMost } from '@/core/utils/waitAtMost';

import { loaders } from '../loaders';

const atOnce = 2;
/** How long loaders that get no response hold back the next ones, in milliseconds. */
const patience = 5000;

/** Runs every loader, two at once while responses come, until the person leaves. Resolves to whether all failed. */
export async function scheduledInitialization(
  request: LoadRequest,
  isLasting: IsLasting,
  rows: Loader[] = loaders,
): Promise<boolean> {
  const hasFailed = async (load: Loader): Promise<boolean> => {
    try {
      await load({ ...request, isLasting });
      return false;
    } catch (error) {
      if (isLasting()) request.stores.kaleon.traceError(error, 'scheduledInitialization');
      return true;
    }
  };

  const running: Promise<boolean>[] = [];
  for (const slice of chunk(rows, atOnce)) {
    const begun = slice.map(hasFailed);
    running.push(...begun);
    await waitAtMost(patience, Promise.all(begun));
    if (!isLasting()) return false;
  }
  return (await Promise.all(running)).every(Boolean);
}
