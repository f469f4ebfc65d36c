import { reachable } from '@/platform/addresses';

import type { VideoPlayerProps } from './types';

/** The browser's own player: the phone's library would bring Expo's runtime, which the site does without. */
export const VideoElement = ({ address, onError }: VideoPlayerProps) => (
  <video controls preload="metadata" src={reachable(address)} onError={onError} style={whole} />
);

const whole = { width: '100%', height: '100%' };
