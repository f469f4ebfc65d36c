import type { RootStore } from '@/core/stores';

import { goToLink } from './goToLink';
import { handleUrl } from './handleUrl';
import type { OpenPage } from './handleUrl';
import { isOnView } from './isAwaited';
import { returnToLine } from './returnToLine';

/** Brings the customer to where a link leads them, if that is anywhere yet, and they still are where it came. */
export async function follow(
  link: string,
  stores: RootStore,
  openPage: OpenPage,
  cameOn?: string,
): Promise<void> {
  if (cameOn && !isOnView(cameOn)) return;
  const keepLine = returnToLine(stores);
  const target = await handleUrl(link, stores, openPage);
  if (target) keepLine(goToLink(target));
}
