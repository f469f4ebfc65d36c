import { reaction } from 'mobx';
import { useEffect, useRef, useState } from 'react';

import { onRenewal } from '@/core/session/recoveries';
import { useStores } from '@/core/stores';
import type { RootStore } from '@/core/stores';
import { useEffectEvent } from '@/core/utils/useEffectEvent';

import type { BoxResult } from '../api/attempt';
import { isBoxReachable, openWay } from '../reach';

export interface ApiCall {
  isLoading: boolean;
  hasFailed: boolean;
  /** One of its reads has succeeded: the stores hold the box's values, and no longer their defaults. */
  wasRead: boolean;
  /** Reads again, and settles with the response. */
  retry: () => Promise<unknown>;
}

/**
 * Reads from the box when a screen mounts, and whenever the way to the box changes:
 * `const { isLoading, hasFailed, retry } = useApiCall(getWireless)`.
 */
export function useApiCall(call: (stores: RootStore) => Promise<BoxResult>): ApiCall {
  const stores = useStores();
  const [state, setState] = useState({ isLoading: true, hasFailed: false, wasRead: false });
  const runCount = useRef(0);

  async function run() {
    const thisRun = (runCount.current += 1);
    setState(({ wasRead }) => ({ isLoading: true, hasFailed: false, wasRead }));
    const { success } = await call(stores);
    if (thisRun !== runCount.current) return;
    setState(({ wasRead }) => ({ isLoading: false, hasFailed: !success, wasRead: wasRead || success }));
  }

  const onWay = useEffectEvent(() => void run());
  useEffect(() => {
    onWay();
    const wayOf = () => `${openWay(stores)} ${stores.dataStore.isBoxAccessible}`;
    // A lost box can't tell anything new.
    return reaction(wayOf, () => isBoxReachable(stores) && onWay());
  }, [stores]);

  return { ...state, retry: run };
}

/** Loading while all of them are, and failed as soon as one has: then only those that failed read again. */
export function joinCalls(...calls: ApiCall[]): ApiCall {
  const failed = calls.filter(({ hasFailed }) => hasFailed);
  return {
    isLoading: calls.every(({ isLoading }) => isLoading),
    hasFailed: failed.length > 0,
    wasRead: calls.every(({ wasRead }) => wasRead),
    retry: () => Promise.all((failed.length > 0 ? failed : calls).map(({ retry }) => retry())),
  };
}

/** Reads again when the session was renewed, as it is for whoever comes back after days. */
export function useRereadAfterRenewal({ retry }: ApiCall): void {
  const stores = useStores();
  const reread = useEffectEvent(() => void (isBoxReachable(stores) && retry()));
  useEffect(() => onRenewal(reread), []);
}

/** Reads again after a web page: it may have been the box's own, where the same settings can be changed. */
export function useRereadAfterWebPage({ retry }: ApiCall): void {
  const { webviewStore } = useStores();
  const reread = useEffectEvent(() => void retry());
  useEffect(() => {
    // The sign-in page may still be closing over a new screen.
    let hasOpened = false;
    return reaction(
      () => webviewStore.isClosed,
      (isClosed) => {
        if (isClosed && hasOpened) reread();
        hasOpened = !isClosed;
      },
    );
  }, [webviewStore]);
}
