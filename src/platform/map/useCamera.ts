import { useEffect, useImperativeHandle, useRef } from 'react';

import type { MapHandle, MapViewProps, Region } from './types';

/** Whoever fits a single place into view would otherwise see a few metres around it. */
export const closestZoom = 17;

export interface Camera extends MapHandle {
  glideTo(region: Region): void;
}

/** Follows the region and the handle with a map's camera. Until there is one, the last move waits. */
export function useCamera(camera: Camera | undefined, { ref, region }: MapViewProps): void {
  const { latitude, longitude, latitudeDelta, longitudeDelta } = region;
  const waiting = useRef<(camera: Camera) => void>(undefined);
  const isPlaced = useRef(false);

  useEffect(() => {
    if (!camera) return;
    const wanted = { latitude, longitude, latitudeDelta, longitudeDelta };
    if (isPlaced.current) camera.glideTo(wanted);
    else camera.jumpTo(wanted);
    isPlaced.current = true;
    waiting.current?.(camera);
    waiting.current = undefined;
  }, [camera, latitude, longitude, latitudeDelta, longitudeDelta]);

  useImperativeHandle(ref, () => {
    const move = (step: (ready: Camera) => void) => {
      if (camera) step(camera);
      else waiting.current = step;
    };
    return {
      jumpTo: (place) => move((ready) => ready.jumpTo(place)),
      fitTo: (points, options) => points.length > 0 && move((ready) => ready.fitTo(points, options)),
    };
  }, [camera]);
}
