import { isUriType } from '@/core/config/urls';
import type { Maybe } from '@/core/types/Answered';
import { device } from '@/platform/device';
import type { NetworkState } from '@/platform/network/types';
import { userAgent } from '@/platform/userAgent';

export const isAndroid = device.os() === 'android';
export const isIOS = device.os() === 'ios';

const isFrom = (version: number) => Number.parseInt(device.osVersion(), 10) >= version;

/** From this version on, iOS asks people before an application looks around in their network. */
export const isIOS14Plus = (): boolean => isIOS && isFrom(14);

/** From this version on (API level 33), Android asks people whether an application may show notices. */
export const isAndroid13Plus = (): boolean => isAndroid && isFrom(33);

export const getAppVersion = (): string => device.appVersion();

export interface DeviceInfo {
  /** The maker's identifier of the model. */
  deviceId: string;
  systemName: string;
  OSversion: string;
  model: string;
  appVersion: string;
}

export const getDeviceInfo = (): Promise<DeviceInfo> =>
  Promise.resolve({
    deviceId: device.model(),
    systemName: isIOS ? 'iOS' : 'Android',
    OSversion: device.osVersion(),
    model: device.model(),
    appVersion: device.appVersion(),
  });

/** What web views and the box are told about the application; `{connexion}` stands for the current network. */
export const getUserAgentTemplate = async (): Promise<string> => {
  const webView = await userAgent.ofWebViews().catch(() => '');
  return `${webView} Ardex/${device.appVersion()} {connexion}`.trim();
};

/** The network in one word: "wifi", "4g"; "" when it isn't known. */
export const getReachabilityNetwork = (state: Maybe<NetworkState>): string =>
  (state?.type === 'cellular' ? state.cellularGeneration : state?.type) ?? '';

/** Whether there is a TV application for this device. */
export const isQtvAvalaible = (): boolean => isUriType(isIOS ? 'qtvIos' : 'qtvAndroid');
