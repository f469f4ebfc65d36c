import { Storage } from '@/core/logger/Storage';

export const openChatStorage = (): Storage => new Storage('pivoral');

/** The next person resumes no conversation, and is told of the cookie themselves. */
export async function forgetChat(): Promise<void> {
  const storage = openChatStorage();
  await storage.loaded;
  storage.clear();
}
