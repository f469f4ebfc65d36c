import { network } from '@/platform/network';

/** Whether the phone is on a network that leads somewhere, as far as it knows. */
export async function isNetwork(): Promise<boolean> {
  const { isConnected, isInternetReachable } = await network.state();
  return isConnected && isInternetReachable !== false;
}
