import type { PartialAppContext } from '@/core/appContext';
import { loadPushHandlers as handlers } from '@/modules/notifications/loaders';
import { links } from '@/platform/links';
import { notices } from '@/platform/notices';
import { push } from '@/platform/push';
import { registerRoot } from '@/platform/root';

import { App } from './App';

/**
 * Shared by whatever runs in this process: the handlers of pushes, which may run without any screen, and the
 * screens. Whoever needs a member first creates it; nobody replaces it.
 */
const partialAppContext: PartialAppContext = {};

const receive = async (message: unknown) => (await handlers()).handleNotif(partialAppContext, message);
push.onForegroundMessage((message) => void receive(message));
push.onBackgroundMessage(receive);

notices.onPress(async (notice) => (await handlers()).handleNotifAction(partialAppContext)(notice));

push.onCampaignResponse(async (event) => (await handlers()).handleCampaignResponse(partialAppContext, event));

push.onCampaignDeepLink(async (event) => {
  const link = (await handlers()).readCampaignLink(event);
  // The system hands it back, so it arrives like any link from outside.
  if (link) await links.open(link);
});

registerRoot('ardex', () => <App partialAppContext={partialAppContext} />);
