import type { UriKey } from '@/core/config/tables/uri';
import type { Maybe } from '@/core/types/Answered';
import { device } from '@/platform/device';
import type { NetworkState } from '@/platform/network/types';

import { getDeviceInfo, getReachabilityNetwork, isIOS } from './device';

export const getLegalNoticeUrlKey: UriKey = isIOS ? 'legalNoticeIosProd' : 'legalNoticeAndroidProd';

/** What the satisfaction survey's page is told about the person and the device. */
export const getEloquantParams = async (idPersonne: string, network: Maybe<NetworkState>) => {
  const { deviceId, systemName, OSversion, appVersion } = await getDeviceInfo();
  return {
    device: deviceId,
    idPersonne,
    os: systemName + OSversion,
    plateforme: device.os(),
    reseau: getReachabilityNetwork(network),
    version_appli: appVersion,
  };
};
