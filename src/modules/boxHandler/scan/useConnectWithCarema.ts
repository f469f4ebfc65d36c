import { useEffect, useRef, useState } from 'react';

import { useStores } from '@/core/stores';
import type { RootStore } from '@/core/stores';
import { sleep } from '@/core/utils/sleep';
import { navigate } from '@/navigation/navigate';
import { wifi } from '@/platform/wifi';
import { useTracking1511 } from '@/screenHelpers/tags/tagPlan';

import { identifyBox, isBoxAnswering, stopProbe } from '../api/initBoxHandler';
import { boxHandlerScreenList } from '../boxHandlerScreenList';
import { useBoxParams } from '../navigation/useBoxParams';
import { blankLabel, readLabel } from './readLabel';
import type { Label } from './readLabel';
import { releaseWifi } from './useWifiRelease';

/** How long a joined network takes to give the phone an address, in milliseconds. */
const settlingTime = 8000;

/** Resolves to whether the box answers on the network that the label names. */
async function joinBox(stores: RootStore, { ssid, pwd }: Label): Promise<boolean> {
  const { kaleon } = stores;
  kaleon.traceInfo('StartWificonnect', 'cameraModal');
  try {
    await wifi.join(ssid, pwd);
  } catch {
    // The library's message may quote the network.
    kaleon.traceInfo('EndWificonnect: failed', 'cameraModal');
    return false;
  }
  kaleon.traceInfo('EndWificonnect: success', 'cameraModal');
  await sleep(settlingTime);
  return isBoxAnswering(stores);
}

/** Collects the label's two codes, then joins its Wi-Fi and leads to the outcome. */
export function useConnectWithCarema() {
  const stores = useStores();
  const { handleKubo, isOnboarding, parentScreen } = useBoxParams();
  const tagSuccess = useTracking1511(parentScreen);
  const [isLoading, setLoading] = useState(false);
  const known = useRef(blankLabel);
  const isMounted = useRef(true);
  useEffect(() => () => void (isMounted.current = false), []);

  async function connect(label: Label) {
    setLoading(true);
    const isJoined = await joinBox(stores, label);
    const isOnView = isMounted.current;
    known.current = blankLabel;
    setLoading(false);
    if (!isJoined || !isOnView) void releaseWifi(stores);
    if (isJoined) tagSuccess();
    if (!isOnView) return;

    const params = { isOnboarding, parentScreen };
    if (!isJoined) return navigate(boxHandlerScreenList.SCAN_ERROR, params);
    // In place of the box's home the whole set-up gives way to the administration step.
    if (!handleKubo) navigate(boxHandlerScreenList.KUBO_SUCCESS_CONNECT, { ...params, ...label });
    stopProbe();
    stores.dataStore.isBoxAccessible = true;
    void identifyBox(stores);
  }

  function handleCode(code: string) {
    const isComplete = () => !!known.current.ssid && !!known.current.pwd;
    if (isComplete()) return;
    known.current = readLabel(known.current, code);
    if (isComplete()) void connect(known.current);
  }

  return { isLoading, handleCode };
}
