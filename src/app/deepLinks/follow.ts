import type { RootStore } from '@/core/stores';

import { goToLink } from './goToLink';
import { handleUrl } from './handleUrl';
import type { OpenPage } from './handleUrl';
import { returnToLine } from './returnToLine';

/** Brings the customer to where a link leads them, if that is anywhere yet. */
export async function follow(link: string, stores: RootStore, openPage: OpenPage): Promise<void> {
  const keepLine = returnToLine(stores);
  const target = await handleUrl(link, stores, openPage);
  if (target) keepLine(goToLink(target));
}
