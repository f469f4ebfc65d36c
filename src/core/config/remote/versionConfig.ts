import { compareVersions, validateStrict } from 'compare-versions';

import { device } from '@/platform/device';

/** Which versions the operator still supports. */
export interface VersionConfig {
  /** The oldest supported API level of Android. */
  minVersionAnd?: string | number | null;
  minVersionIOS?: string | number | null;
  /** Up to this version, the application must be updated before it can be used. */
  minVersionApp?: string | null;
  /** Below this version, an update is offered. */
  majVersionApp?: string | null;
}

/**
 * Whether the application must be updated; nothing when the versions don't say. A phone whose system is too
 * old for the newest version is never forced.
 */
export function isUpdateRequired(versions: VersionConfig): boolean | undefined {
  const { minVersionAnd, minVersionIOS, minVersionApp } = versions;
  const oldestSystem = device.os() === 'ios' ? minVersionIOS : minVersionAnd;
  if (!oldestSystem || !minVersionApp) return undefined;
  if (!validateStrict(minVersionApp)) throw new Error('minVersionApp is not a version');
  return (
    compareVersions(device.osVersion(), String(oldestSystem)) > 0 &&
    compareVersions(device.appVersion(), minVersionApp) <= 0
  );
}
