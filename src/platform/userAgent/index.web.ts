import type { UserAgent } from './types';

export const userAgent: UserAgent = {
  // A frame speaks as the browser around it. Tests run without one.
  ofWebViews: () => Promise.resolve(globalThis.navigator?.userAgent ?? ''),
};
