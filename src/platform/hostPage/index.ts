import { links } from '@/platform/links';

import type { HostPage } from './types';

export const hostPage: HostPage = {
  query: () => ({}),
  isOnMobileDevice: () => true,
  goTo: (address) => links.open(address),
  postForm: () => Promise.reject(new Error('Only a browser can post a form in its own window')),
  markupOf: () => Promise.reject(new Error('Only a browser can write HTML: a phone draws native views')),
};
