import { useEffect, useState } from 'react';

import { isAndroid } from '@/core/utils/device';

/** Whether the heavy parts of a screen may be drawn: on Android, from its second frame on. */
export function useIsRendering(): boolean {
  const [isRendering, setRendering] = useState(!isAndroid);
  useEffect(() => {
    const frame = requestAnimationFrame(() => setRendering(true));
    return () => cancelAnimationFrame(frame);
  }, []);
  return isRendering;
}
