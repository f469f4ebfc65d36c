import { reachable } from '@/platform/addresses';

import { note } from '../standIn/outsideWorld';
import type { HostPage } from './types';

export const hostPage: HostPage = {
  query: () => Object.fromEntries(new URLSearchParams(globalThis.location?.search)),
  isOnMobileDevice: () => /Mobi|Android/i.test(globalThis.navigator?.userAgent ?? ''),
  async goTo(address) {
    note('hostPage', 'goTo', address);
    globalThis.location?.assign(reachable(address));
  },
  async postForm(address, fields) {
    note('hostPage', 'postForm', address);
    if (!globalThis.document) return;
    const form = Object.assign(document.createElement('form'), {
      method: 'POST',
      action: reachable(address),
    });
    for (const [name, value] of fields) {
      form.append(Object.assign(document.createElement('input'), { type: 'hidden', name, value }));
    }
    document.body.append(form);
    // A field may be named "submit".
    HTMLFormElement.prototype.submit.call(form);
  },
  markupOf: async (view) => (await import('react-dom/server')).renderToStaticMarkup(view),
};
