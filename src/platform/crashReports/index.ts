import { collect } from './collect';
import type { CrashReports } from './types';

type Handler = (error: unknown, isFatal?: boolean) => void;

/** React Native's own place for errors that nothing caught. */
declare const ErrorUtils: { getGlobalHandler(): Handler; setGlobalHandler(handler: Handler): void };

/** The engine keeps to itself which promises failed unheard. React Native asks for them in development alone. */
declare const HermesInternal: {
  enablePromiseRejectionTracker?(options: {
    allRejections: boolean;
    onUnhandled(id: number, reason: unknown): void;
  }): void;
};

/** The vendor's library is no part of this build: a report ends with the hook that sees it. */
export const crashReports: CrashReports = collect(
  (report) => {
    const next = ErrorUtils.getGlobalHandler();
    ErrorUtils.setGlobalHandler((error, isFatal) => {
      report(error);
      next(error, isFatal);
    });
    if (__DEV__) return;
    HermesInternal.enablePromiseRejectionTracker?.({
      allRejections: true,
      onUnhandled: (_, reason) => report(reason),
    });
  },
  () => {},
);
