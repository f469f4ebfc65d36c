import { random } from '@/platform/random';

import { kept } from '../standIn/kept';
import { createListeners } from '../standIn/listeners';
import { note, offer } from '../standIn/outsideWorld';
import type { CampaignEvent, Message, Push } from './types';

const messages = createListeners<Message>();
const responses = createListeners<CampaignEvent>();
const deepLinks = createListeners<CampaignEvent>();
let inBackground: ((message: Message) => Promise<unknown>) | undefined;

const address = kept('push', { token: '' });

/** Nobody pushes to a browser: `window.device` does, with the payloads that the senders use. */
export const push: Push = {
  async token() {
    if (!address.read().token) address.change({ token: random.uuid() });
    return address.read().token;
  },
  async forgetToken() {
    note('push', 'forgetToken');
    address.change({ token: '' });
  },
  channelId: async () => `channel-${await push.token()}`,
  onForegroundMessage: (listener) => void messages.add(listener),
  onBackgroundMessage: (handler) => void (inBackground = handler),
  onCampaignResponse: (listener) => void responses.add(listener),
  onCampaignDeepLink: (listener) => void deepLinks.add(listener),
  setNotificationsEnabled: (isEnabled) => note('push', 'setNotificationsEnabled', isEnabled),
  setNamedUser: (idPerson) => note('push', 'setNamedUser', idPerson),
  trackScreen: (name) => note('push', 'trackScreen', name),
};

const played = <Event>(name: string, tell: (event: Event) => unknown) =>
  offer(name, (event: Event) => {
    note('push', name, event);
    return tell(event);
  });

played('push', messages.tell);
played('pushInBackground', (message: Message) => inBackground?.(message));
played('respondToCampaign', responses.tell);
played('campaignDeepLink', deepLinks.tell);
