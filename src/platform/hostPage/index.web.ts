import { reachable } from '@/platform/addresses';

import { note } from '../standIn/outsideWorld';
import type { HostPage } from './types';

export const hostPage: HostPage = {
  async goTo(address) {
    note('hostPage', 'goTo', address);
    globalThis.location?.assign(reachable(address));
  },
  markupOf: async (view) => (await import('react-dom/server')).renderToStaticMarkup(view),
};
