import { useEffect, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { Pressable, StyleSheet, View } from 'react-native';

import type { DrawnMap, DrawnMarker } from './drawMap.web';
import type { MapMarker, MapViewProps } from './types';
import { useCamera } from './useCamera';

interface MarkerProps {
  map: DrawnMap | undefined;
  marker: MapMarker;
  onPress?: (key: string) => void;
}

/** Tests have no document: there the markers stand in a row, without a map. */
const createElement = () => (globalThis.document as Document | undefined)?.createElement('div');

function BrowserMarker({ map, marker, onPress }: MarkerProps) {
  const { key, latitude, longitude, label, picture, moveDuration } = marker;
  const [element] = useState(createElement);
  const drawn = useRef<DrawnMarker>(undefined);

  useEffect(() => {
    if (!map || !element) return;
    drawn.current ??= map.addMarker(element, { latitude, longitude });
    drawn.current.moveTo({ latitude, longitude }, moveDuration);
  }, [map, element, latitude, longitude, moveDuration]);

  useEffect(
    () => () => {
      drawn.current?.remove();
      drawn.current = undefined;
    },
    [map],
  );

  const content = onPress ? (
    <Pressable role="button" aria-label={label} onPress={() => onPress(key)}>
      {picture}
    </Pressable>
  ) : (
    <View role="img" aria-label={label}>
      {picture}
    </View>
  );
  return element ? createPortal(content, element) : content;
}

export function BrowserMap(props: MapViewProps) {
  const { markers, onMarkerPress, style, testID } = props;
  const ground = useRef<View>(null);
  const [map, setMap] = useState<DrawnMap>();
  useCamera(map, props);

  useEffect(() => {
    if (!globalThis.document) return undefined;
    let drawn: DrawnMap | undefined;
    import('./drawMap.web').then(
      ({ drawMap }) => ground.current && setMap((drawn = drawMap(ground.current as unknown as HTMLElement))),
      // The screen's boundary says so, and offers to try again.
      (error: unknown) =>
        setMap(() => {
          throw error;
        }),
    );
    return () => drawn?.remove();
  }, []);

  return (
    <View style={[styles.frame, style]} testID={testID}>
      <View ref={ground} style={StyleSheet.absoluteFill} />
      {markers.map((marker) => (
        <BrowserMarker key={marker.key} map={map} marker={marker} onPress={onMarkerPress} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden', backgroundColor: '#eeebe3' } });
