import { compare, validate } from 'compare-versions';
import type { CompareOperator } from 'compare-versions';

import type { VersionConfig } from '@/core/config/remote/versionConfig';
import { getUrl } from '@/core/config/urls';
import type { Maybe } from '@/core/types/Answered';
import { device } from '@/platform/device';

import { t } from './wording.fr';

export interface VersionNotice {
  title: string;
  description: string;
  titleCta: string;
  urlCta: string;
  /** It invites to update the application; otherwise, to change the phone. */
  isToUpdateNotification: boolean;
}

/** A limit that is absent, or no version, holds for nothing. */
const holds = (version: string, operator: CompareOperator, limit: Maybe<string | number>): boolean =>
  validate(version) && validate(String(limit)) && compare(version, String(limit), operator);

const textsOf = (name: string) => ({
  title: t(`modules.onBoarding.${name}.title`),
  description: t(`modules.onBoarding.${name}.description`),
  titleCta: t(`modules.onBoarding.${name}.button`),
});

/** The application's page in the store of this phone. */
export const storeUrl = (): string =>
  getUrl({ key: device.os() === 'ios' ? 'valmorinStoresIos' : 'valmorinStoresAndroid' }).url;

/** What the customer is told about versions. No update helps a phone that is too old, so that comes first. */
export function createNotifForUpadate(
  contractId: string,
  versions: VersionConfig,
): VersionNotice | undefined {
  const { majVersionApp, minVersionAnd, minVersionApp, minVersionIOS } = versions;
  if (holds(device.osVersion(), '<', device.os() === 'ios' ? minVersionIOS : minVersionAnd)) {
    const { url } = getUrl({ key: 'mobileRenewal', data: { id: contractId } });
    return { ...textsOf('renewalNotification'), urlCta: url, isToUpdateNotification: false };
  }
  const installed = device.appVersion();
  if (!holds(installed, '>=', minVersionApp) || !holds(installed, '<', majVersionApp)) return undefined;
  return { ...textsOf('updateNotification'), urlCta: storeUrl(), isToUpdateNotification: true };
}
