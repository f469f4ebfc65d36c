import { readRecord } from '@/core/persistence/readRecord';
import { userState } from '@/core/session/userState';
import { storage } from '@/platform/storage';

const recordOf = async (key: string) => readRecord(await storage.getItem(key)) ?? {};

/**
 * Whether a message can only be for whoever is signed in: it may name a person. Read from what the stores keep, since
 * a message may come without any.
 */
export async function isForCustomer(): Promise<boolean> {
  const [session, links] = await Promise.all([recordOf('appFlowStore'), recordOf('deeplinkModuleStore')]);
  return session.userState === userState.connected && !links.formerToken;
}
