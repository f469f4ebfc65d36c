import type { PartialAppContext } from '@/core/appContext';
import { links } from '@/platform/links';
import { push } from '@/platform/push';
import { registerRoot } from '@/platform/root';

import { App } from './App';

/**
 * Shared by whatever runs in this process: the handlers of pushes, which may run without any screen, and the
 * screens. Whoever needs a member first creates it; nobody replaces it.
 */
const partialAppContext: PartialAppContext = {};

const campaigns = () => import('@/modules/notifications/campaigns');

push.onCampaignResponse(async (event) => {
  const { handleCampaignResponse } = await campaigns();
  handleCampaignResponse(partialAppContext, event);
});

push.onCampaignDeepLink(async (event) => {
  const { readCampaignLink } = await campaigns();
  const link = readCampaignLink(event);
  // The system hands it back, so it arrives like any link from outside.
  if (link) await links.open(link);
});

registerRoot('ardex', () => <App partialAppContext={partialAppContext} />);
