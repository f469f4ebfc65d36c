import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import { reachable } from '@/platform/addresses';

import type { VideoPlayerProps } from './types';

export function Player({ address, onError }: VideoPlayerProps) {
  const player = useVideoPlayer(reachable(address));

  useEffect(() => {
    const subscription = player.addListener('statusChange', ({ status }) => {
      if (status === 'error') onError();
    });
    return () => subscription.remove();
  }, [player, onError]);

  // A surface view would ignore the round corners of its parent, and shine through what covers it.
  return <VideoView player={player} nativeControls surfaceType="textureView" style={styles.whole} />;
}

const styles = StyleSheet.create({ whole: { width: '100%', height: '100%' } });
