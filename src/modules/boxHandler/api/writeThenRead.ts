import type { RootStore } from '@/core/stores';

import { openWay } from '../reach';
import type { Way } from '../reach';
import { isUnanswered } from './apiClient';
import { attempt } from './attempt';
import type { BoxResult } from './attempt';
import { boxIhmApiHandler } from './boxIhmApiHandler';
import type { BoxRequest } from './sendRequest';

interface Write extends BoxRequest {
  /** Brings what it changes into the stores. */
  read: (way: Way) => Promise<BoxResult>;
  /** Whether the stores show what was asked for. */
  isDone: () => boolean;
  /** An accepted write succeeds whatever becomes of the read. */
  isEnough?: boolean;
}

/**
 * Screens show what the box reports, so a write succeeds only once its effect was read back. Where the response was
 * lost, what is read decides.
 */
export const writeThenRead = (
  stores: RootStore,
  name: string,
  { read, isDone, isEnough, ...write }: Write,
): Promise<BoxResult> =>
  attempt(stores, name, async () => {
    const { way = openWay(stores) } = write;
    try {
      await boxIhmApiHandler(stores, { ...write, way });
    } catch (error) {
      const { success } = await read(way);
      if (isUnanswered(error) && success) return { success: isDone() };
      throw error;
    }
    const result = await read(way);
    return isEnough ? { success: true } : result;
  });
