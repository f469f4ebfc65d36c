import { createListeners } from '../standIn/listeners';
import { note, offer } from '../standIn/outsideWorld';
import type { Notice, Notices } from './types';

const presses = createListeners<Notice>();

/** Shown notices stand in the journal; `window.device.pressNotice(notice)` presses one. */
export const notices: Notices = {
  createChannel: async (name) => note('notices', 'createChannel', name),
  display: async (notice) => note('notices', 'display', notice),
  onPress: (listener) => presses.add(listener),
  launchingNotice: async () => null,
  setBadge: async (count) => note('notices', 'setBadge', count),
  removeAll: async () => note('notices', 'removeAll'),
};

offer('pressNotice', (notice: Notice) => presses.tell(notice));
