/*
 * Shows a picture of the conversation at a size worked out from its natural one. The hook asks for
 * that size first, and nothing is drawn until an answer comes: then either the picture or a notice
 * with a retry. A press hands the address to the conversation store, which keeps it as the picture
 * to enlarge.
 */
import { useEffect, useState } from 'react';
import { Image as NativeImage, StyleSheet, View } from 'react-native';

import { Image } from '@/design/editions/chat';
import { reachable } from '@/platform/addresses';

import { useSize, useStores } from '../providers';
import type { RendererProps } from './types';
import { Unavailable } from './Unavailable';

const shareOfWidth = 0.62;

type NaturalSize = { width: number; height: number } | 'failed' | undefined;

function useNaturalSize(address: string): [NaturalSize, retry: () => void] {
  const [size, setSize] = useState<NaturalSize>();
  const [attempt, setAttempt] = useState(0);
  useEffect(() => {
    let isCurrent = true;
    // Drops an answer that comes after unmounting, a change of address or a retry, because the
    // cleanup has cleared the flag of its own run.
    const keep = (outcome: NaturalSize) => isCurrent && setSize(outcome);
    // A width of 0 counts as a failure, since the height is later divided by it.
    NativeImage.getSize(
      reachable(address),
      (width, height) => keep(width > 0 ? { width, height } : 'failed'),
      () => keep('failed'),
    );
    return () => void (isCurrent = false);
  }, [address, attempt]);
  // A new attempt number runs the effect again for the same address. The failure stays in the
  // state until the next answer, so the notice remains on view meanwhile.
  return [size, () => setAttempt(attempt + 1)];
}

interface PictureProps extends RendererProps<string> {
  /** The largest width. A smaller picture is never enlarged. */
  sizePicture?: number;
}

export function Picture({ attachment: { content: address }, sizePicture }: PictureProps) {
  const { conversationStore } = useStores().rootStore;
  const { layout } = useSize();
  const [natural, retry] = useNaturalSize(address);
  if (!natural) return null;

  if (natural === 'failed') {
    return (
      <View style={styles.place}>
        <Unavailable text="L'image n'a pas pu être chargée." onRetry={retry} />
      </View>
    );
  }
  // In a layout 400 wide the limit is 400 × 0.62 = 248: a picture of 496 × 300 is drawn at 248 ×
  // 150, and one of 100 × 80 keeps its size.
  const width = Math.min(natural.width, sizePicture || layout.width * shareOfWidth);
  return (
    <View style={styles.place}>
      <Image
        src={address}
        alt="Image de la conversation"
        width={width}
        height={(natural.height * width) / natural.width}
        onClick={() => conversationStore.showImage(address)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ place: { alignItems: 'flex-start', marginVertical: 8 } });
