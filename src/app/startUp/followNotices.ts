import type { RootStore } from '@/core/stores';
import { handleNotifPress } from '@/modules/notifications/handleNotifPress';
import { notices } from '@/platform/notices';

/** Lets the application show notices, and leads to where the one points whose press has started it. */
export async function followNotices(root: RootStore): Promise<void> {
  try {
    handleNotifPress(root, await notices.launchingNotice());
    await notices.createChannel('Default Channel');
  } catch (error) {
    root.kaleon.traceError(error, 'followNotices');
  }
}
