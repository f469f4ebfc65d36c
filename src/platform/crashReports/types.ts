export interface CrashReport {
  message: string;
  stack?: string;
  tags: Record<string, string>;
  user?: { ip_address?: string };
}

export interface CrashReportSettings {
  /** The vendor's address for this application's reports. */
  dsn: string;
  environment: string;
  isNativeScopeSynced: boolean;
  /** Hears of each report first; what it gives back goes out. */
  beforeSend(report: CrashReport): CrashReport;
}

/** Errors that nothing caught. */
export interface CrashReports {
  clearUser(): void;
  setTag(name: string, value: string): void;
  start(settings: CrashReportSettings): void;
}
