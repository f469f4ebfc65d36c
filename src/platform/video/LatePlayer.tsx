import { useEffect, useState } from 'react';
import type { ComponentType } from 'react';

import type { VideoPlayerProps } from './types';

/** The library is loaded with the first video. Unlike React's `lazy`, the next mounting tries again. */
export function LatePlayer({ address, onError }: VideoPlayerProps) {
  const [loaded, setLoaded] = useState<{ Player: ComponentType<VideoPlayerProps> }>();
  const isWebAddress = /^https?:\/\//i.test(address);

  useEffect(() => {
    if (!isWebAddress) onError();
    else if (!loaded) import('./Player').then(setLoaded, onError);
  }, [isWebAddress, loaded, onError]);

  return loaded && isWebAddress ? <loaded.Player address={address} onError={onError} /> : null;
}
