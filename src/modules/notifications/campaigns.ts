import type { PartialAppContext } from '@/core/appContext';

import { chatClient, chatLink } from './chatPush';
import {
  airshipAlternativeResponseNotif,
  airshipDeeplink,
  airshipIMResponseNotif,
  airshipResponseNotif,
} from './payloads';
import { sendDeeplinkFromNotif } from './sendDeeplinkFromNotif';

function readResponseLink(event: unknown): string | undefined {
  const pressed = airshipResponseNotif.safeParse(event).data?.notification.extras.tavex_deeplink;
  if (pressed) return pressed;
  const alternative =
    airshipAlternativeResponseNotif.safeParse(event).data?.pushPayload.extras.tavex_deeplink;
  if (alternative) return alternative;
  const chat = airshipIMResponseNotif.safeParse(event).data?.pushPayload.extras.payload;
  return chat?.deepLink_url ?? (chat?.idClient === chatClient ? chatLink : undefined);
}

/** The customer pressed a campaign's notice: its link waits until the application can follow it. */
export function handleCampaignResponse(context: PartialAppContext, event: unknown): void {
  const link = readResponseLink(event);
  if (link) sendDeeplinkFromNotif(context, link);
}

/** The link that a campaign asks to be followed at once. */
export const readCampaignLink = (event: unknown): string | undefined =>
  airshipDeeplink.safeParse(event).data?.deepLink;
