/*
 * Plays a message's video, in an embedded web player or in the platform's own, depending on the
 * format. A failure of either replaces the player with a notice. Retrying clears the flag, which
 * mounts the player afresh and so loads the video again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { buildSettings } from '@/core/config/buildSettings';
import { VideoPlayer } from '@/platform/video';
import { WebPage } from '@/platform/webView';

import { Unavailable } from './Unavailable';

const embedPrefix = buildSettings.VIDEO_EMBED_URL;

/** Whatever a message names as the id, the web view shows nothing but the service's player. */
const EmbeddedPlayer = ({ videoId, onError }: { videoId: string; onError: () => void }) => (
  <View style={styles.embedded}>
    <WebPage
      source={{ uri: embedPrefix + videoId.replaceAll('/', '%2F') }}
      shouldLoad={(address) => address.startsWith(embedPrefix)}
      onError={onError}
      onHttpError={onError}
    />
  </View>
);

export function Video({ src, format }: { src: string; format?: string }) {
  const [hasFailed, setFailed] = useState(false);
  const fail = () => setFailed(true);

  if (hasFailed)
    return <Unavailable text="La vidéo n'a pas pu être chargée." onRetry={() => setFailed(false)} />;
  // Accepts a full embed address or a bare id: the prefix is cut here because EmbeddedPlayer puts
  // it in front again. Any other format, or none, goes to the platform's player.
  if (format === 'youtube') return <EmbeddedPlayer videoId={src.replace(embedPrefix, '')} onError={fail} />;
  return (
    <View style={styles.player}>
      <VideoPlayer address={src} onError={fail} />
    </View>
  );
}

/**
 * Gives 16:9 at the player's full width: 300 × 9 / 16 = 168.75.
 */
const height = 168.75;

const styles = StyleSheet.create({
  embedded: { height },
  player: { width: 300, maxWidth: '100%', height, alignSelf: 'center' },
});
