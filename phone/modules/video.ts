import type { Android } from '../android/Android';
import { SharedObject } from '../android/expoClasses';

/** expo-video. Nothing is played: a walk sees which addresses have a player, and lets them fail. */
export function video(android: Android) {
  const players = new Set<VideoPlayer>();
  let lastId = 0;

  class VideoPlayer extends SharedObject {
    readonly __expo_shared_object_id__ = ++lastId;

    constructor(readonly source: { uri: string }) {
      super();
      players.add(this);
    }

    override release() {
      players.delete(this);
    }
  }

  android.expoModule('ExpoVideo', () => ({ VideoPlayer, VideoThumbnail: SharedObject }));
  for (const name of ['SurfaceVideoView', 'TextureVideoView']) {
    android.view(`ViewManagerAdapter_ExpoVideo_${name}`, {
      declares: { props: ['player', 'nativeControls', 'contentFit'], events: [] },
    });
  }

  return {
    addresses: () => [...players].map(({ source }) => source.uri),
    fail() {
      const change = { status: 'error', oldStatus: 'loading', error: { message: 'Source error' } };
      for (const player of players) android.clock.after(1, () => player.emit('statusChange', change));
    },
  };
}
