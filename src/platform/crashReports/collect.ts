import type { CrashReport, CrashReports, CrashReportSettings } from './types';

/** Makes reports of uncaught errors, and gives them to `send` once the settings' hook has seen them. */
export function collect(
  listen: (report: (error: unknown) => void) => void,
  send: (report: CrashReport) => void,
): CrashReports {
  const tags: Record<string, string> = {};
  let settings: CrashReportSettings | undefined;
  return {
    // No report names a person in the first place.
    clearUser() {},
    setTag: (name, value) => void (tags[name] = value),
    start(chosen) {
      if (!settings) {
        listen((error) => {
          const { message, stack } = error instanceof Error ? error : new Error(String(error));
          send(settings!.beforeSend({ message, ...(stack && { stack }), tags: { ...tags } }));
        });
      }
      settings = chosen;
    },
  };
}
