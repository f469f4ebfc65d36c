import { useEffect, useRef, useState } from 'react';
import type { ComponentRef } from 'react';
import MapView, { Marker } from 'react-native-maps';

import type { MapMarker, MapViewProps } from './types';
import { closestZoom, useCamera } from './useCamera';
import type { Camera } from './useCamera';

/** In milliseconds. */
const glideTime = 400;
const drawingTime = 500;

function NativeMarker({ marker, onPress }: { marker: MapMarker; onPress?: (key: string) => void }) {
  const { key, latitude, longitude, label, picture, moveDuration } = marker;
  const view = useRef<ComponentRef<typeof Marker>>(null);
  const [start] = useState({ latitude, longitude });
  const [drawn, setDrawn] = useState<MapMarker['picture']>();

  // Android copies a marker's view into a bitmap at every frame for as long as it tracks changes.
  useEffect(() => {
    const timer = setTimeout(() => setDrawn(picture), drawingTime);
    return () => clearTimeout(timer);
  }, [picture]);

  useEffect(() => {
    const hasMoved = latitude !== start.latitude || longitude !== start.longitude;
    if (moveDuration && hasMoved)
      view.current?.animateMarkerToCoordinate({ latitude, longitude }, moveDuration);
  }, [latitude, longitude, moveDuration, start]);

  return (
    <Marker
      ref={view}
      identifier={key}
      accessibilityLabel={label}
      coordinate={moveDuration ? start : { latitude, longitude }}
      tracksViewChanges={drawn !== picture}
      onPress={() => onPress?.(key)}
    >
      {picture}
    </Marker>
  );
}

export function NativeMap(props: MapViewProps) {
  const { region, markers, onMarkerPress, style, testID } = props;
  const view = useRef<MapView>(null);
  const [camera, setCamera] = useState<Camera>();
  useCamera(camera, props);

  const createCamera = (): Camera => ({
    jumpTo: (place) => view.current?.animateToRegion(place, 0),
    glideTo: (place) => view.current?.animateToRegion(place, glideTime),
    fitTo: (points, { padding, animated }) =>
      view.current?.fitToCoordinates(points, { edgePadding: padding, animated }),
  });

  return (
    <MapView
      ref={view}
      initialRegion={region}
      maxZoomLevel={closestZoom}
      userInterfaceStyle="light"
      moveOnMarkerPress={false}
      toolbarEnabled={false}
      // Android tells this again each time the map's screen comes back into view.
      onMapReady={() => setCamera((known) => known ?? createCamera())}
      style={style}
      testID={testID}
    >
      {markers.map((marker) => (
        <NativeMarker key={marker.key} marker={marker} onPress={onMarkerPress} />
      ))}
    </MapView>
  );
}
