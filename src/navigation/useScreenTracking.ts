import { useEffect, useRef, useState } from 'react';

import { isLocal } from '@/core/config/environments';
import { useKaleon } from '@/core/logger/KaleonProvider';
import { useStores } from '@/core/stores';
import { push } from '@/platform/push';

import { getRouteName } from './navigate';

/** Tells the event logger of each screen that follows the first one, and the campaigns of the current one. */
export function useScreenTracking() {
  const kaleon = useKaleon();
  const { splashHidden } = useStores().appFlowStore;
  const [reported, setReported] = useState('');
  const previous = useRef('');

  useEffect(() => {
    if (splashHidden && !isLocal()) push.trackScreen(reported);
  }, [splashHidden, reported]);

  return {
    onReady() {
      previous.current = getRouteName();
    },
    onStateChange() {
      const name = getRouteName();
      if (name && name !== previous.current) {
        kaleon.traceScreen(name, { label: 'navigation' });
        setReported(name);
      }
      previous.current = name;
    },
  };
}
