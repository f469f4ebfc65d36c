import { useEffect } from 'react';

import { useEffectEvent } from '@/core/utils/useEffectEvent';

import { fetchModes } from '../steps';
import { useStores } from '../stores';

/** Fetches the modes for a block's cost lines. Calls back when that has settled, if the block is still shown. */
export function useModes(onSettled?: () => void): void {
  const stores = useStores();
  const settle = useEffectEvent(() => onSettled?.());
  useEffect(() => {
    let isShown = true;
    void fetchModes(stores).then(() => isShown && settle());
    return () => {
      isShown = false;
    };
  }, [stores]);
}
