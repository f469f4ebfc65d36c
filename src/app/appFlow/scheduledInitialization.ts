import chunk from 'lodash/chunk';

import type { Loader, LoadRequest } from '@/core/gateway/Loader';
import type { IsLasting } from '@/core/session/SignOuts';

import { loaders } from '../loaders';

const atOnce = 2;

/** Runs every loader, never more than two at once, until the person leaves. Resolves to whether all failed. */
export async function scheduledInitialization(
  request: LoadRequest,
  isLasting: IsLasting,
  rows: Loader[] = loaders,
): Promise<boolean> {
  let failures = 0;
  for (const slice of chunk(rows, atOnce)) {
    const outcomes = await Promise.allSettled(slice.map(async (load) => load({ ...request, isLasting })));
    if (!isLasting()) break;
    for (const outcome of outcomes) {
      if (outcome.status === 'fulfilled') continue;
      failures += 1;
      request.stores.kaleon.traceError(outcome.reason, 'scheduledInitialization');
    }
  }
  return failures === rows.length;
}
