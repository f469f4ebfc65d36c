import { useRef, useState } from 'react';

import { useStores } from '@/core/stores';
import { navigate } from '@/navigation/navigate';
import { useIsThere } from '@/screenHelpers/screen/useIsThere';
import { useTracking1511 } from '@/screenHelpers/tags/tagPlan';

import { boxHandlerScreenList } from '../boxHandlerScreenList';
import { useBoxParams } from '../navigation/useBoxParams';
import { arriveAtBox, joinBox } from './joinBox';
import { blankLabel, missingIn, readLabel } from './readLabel';
import type { Label } from './readLabel';

/** Collects the label's two codes, then joins its Wi-Fi and leads to the outcome. */
export function useConnectWithCarema() {
  const stores = useStores();
  const { handleKubo, isOnboarding, parentScreen } = useBoxParams();
  const tagSuccess = useTracking1511(parentScreen);
  const isThere = useIsThere();
  const [isLoading, setLoading] = useState(false);
  const known = useRef(blankLabel);
  const [missing, setMissing] = useState<keyof Label>();

  async function connect(label: Label) {
    setLoading(true);
    const isJoined = await joinBox(stores, label, isThere);
    known.current = blankLabel;
    setMissing(undefined);
    setLoading(false);
    if (!isThere()) return;

    const params = { isOnboarding, parentScreen };
    if (!isJoined) return navigate(boxHandlerScreenList.SCAN_ERROR, params);
    tagSuccess();
    // In place of the box's home the whole set-up gives way to the administration step.
    if (!handleKubo) navigate(boxHandlerScreenList.KUBO_SUCCESS_CONNECT, { ...params, ...label });
    arriveAtBox(stores);
  }

  function handleCode(code: string) {
    const isComplete = () => !!known.current.ssid && !!known.current.pwd;
    if (isComplete()) return;
    known.current = readLabel(known.current, code);
    setMissing(missingIn(known.current));
    if (isComplete()) void connect(known.current);
  }

  return { isLoading, missing, handleCode };
}
