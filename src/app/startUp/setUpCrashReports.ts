import { buildSettings } from '@/core/config/buildSettings';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import { trackerIdHandler } from '@/core/logger/trackerId';
import { crashReports } from '@/platform/crashReports';
import type { CrashReport } from '@/platform/crashReports/types';

/** Ties a report to the traces of the same phone, and leaves out the address by which a person is found. */
function complete(report: CrashReport): CrashReport {
  const completed = { ...report, tags: { ...report.tags, trackerId: trackerIdHandler.getTrackerID() } };
  if (report.user) {
    completed.user = { ...report.user };
    delete completed.user.ip_address;
  }
  return completed;
}

/** Reports errors that nothing caught, and tells the operator's event log of each. */
export function setUpCrashReports({ graphInstanceLogger }: KaleonHandler): void {
  crashReports.clearUser();
  crashReports.setTag('trackerId', trackerIdHandler.getTrackerID());
  crashReports.start({
    dsn: buildSettings.CRASH_REPORTS_DSN,
    environment: 'production',
    isNativeScopeSynced: true,
    beforeSend(report) {
      const completed = complete(report);
      const details = { erreur: new Error(report.message), event: completed };
      graphInstanceLogger.logToKaleon('base error', details);
      return completed;
    },
  });
}
