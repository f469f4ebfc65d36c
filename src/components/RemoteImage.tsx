import { useState } from 'react';
import type { ReactNode } from 'react';

import { Image } from '@/design/app';
import type { ImageProps } from '@/design/components/Image';
import { useHealing } from '@/screenHelpers/screen/useHealing';

interface RemoteImageProps extends Omit<ImageProps, 'src'> {
  /** Its address, where one is known. */
  src: string | null | undefined;
  /** Takes its place. */
  fallback: ReactNode;
}

/** A picture that has to be fetched. One that can't be had is asked for again at the next visit. */
export function RemoteImage({ src, fallback, ...image }: RemoteImageProps) {
  const [lost, setLost] = useState<string>();
  useHealing(lost !== undefined, () => setLost(undefined));
  return src && src !== lost ? <Image {...image} src={src} onError={() => setLost(src)} /> : fallback;
}
