import { device } from '@/platform/device';

/** The version by which remote texts and settings are kept: "13.2" for "13.2.1", "13.0" for "13". */
export function fileVersion(version = device.appVersion()): string {
  const [, major, minor = '0'] = /(\d+)(?:\.(\d+))?/.exec(version) ?? [];
  return major ? `${Number(major)}.${Number(minor)}` : version;
}
