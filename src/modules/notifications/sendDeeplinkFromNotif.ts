import type { PartialAppContext } from '@/core/appContext';
import { DeepLinkStore } from '@/core/deepLinks/DeepLinkStore';

/** Keeps a notice's link in the process's one store of links, which the screens find when they start. */
export function sendDeeplinkFromNotif(context: PartialAppContext, url: string): void {
  context.deepLinkStore ??= new DeepLinkStore();
  context.deepLinkStore.setDeepLink(url);
}
