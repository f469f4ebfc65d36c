import type { RootStore } from '@/core/stores';
import { loadPushHandlers } from '@/modules/notifications/loaders';
import { notices } from '@/platform/notices';

/** Lets the application show notices, and leads to where the one points whose press has started it. */
export async function followNotices(root: RootStore): Promise<void> {
  try {
    const notice = await notices.launchingNotice();
    if (notice) (await loadPushHandlers()).handleNotifPress(root, notice);
    await notices.createChannel('Default Channel');
  } catch (error) {
    root.kaleon.traceError(error, 'followNotices');
  }
}
