import { network } from '@/platform/network';

/** Whether the phone is on any network. Only a request can tell whether that leads to us. */
export const isNetwork = async (): Promise<boolean> => (await network.state()).isConnected;

/** The phone found no internet. Some companies' networks and VPNs only block its search. */
export const isInternetMissing = async (): Promise<boolean> =>
  (await network.state()).isInternetReachable === false;
