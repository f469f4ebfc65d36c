import { getHosts, getHostsMe, getSummary, getWanIp } from '../api/boxData';
import { joinCalls, useApiCall } from './useApiCall';
import type { ApiCall } from './useApiCall';

/** Reads the box's state, this phone's link, the devices and the public address. */
export function useGetData(): ApiCall {
  const summary = useApiCall(getSummary);
  const ownLink = useApiCall(getHostsMe);
  // Remotely, this phone is none of the box's devices, and nothing is missing without it.
  return joinCalls(summary, { ...ownLink, hasFailed: false }, useApiCall(getHosts), useApiCall(getWanIp));
}
