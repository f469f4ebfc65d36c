import { note, offer } from '../standIn/outsideWorld';
import { collect } from './collect';
import type { CrashReports } from './types';

export const crashReports: CrashReports = collect(
  (report) => {
    globalThis.addEventListener?.('error', ({ error }) => report(error));
    globalThis.addEventListener?.('unhandledrejection', ({ reason }) => report(reason));
    offer('crash', (message: string) => report(new Error(message)));
  },
  ({ message, tags, user }) => note('crashReports', 'send', { message, tags, user }),
);
