import { useEffect } from 'react';

import { useStores } from '@/core/stores';

/** Writes into the log that a screen is shown, once for each time that it is opened. */
export function useTraces(screenName: string): void {
  const { kaleon } = useStores();
  useEffect(() => kaleon.traceInfo('Screen displayed', screenName), [kaleon, screenName]);
}
