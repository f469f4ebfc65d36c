import { divIcon, GridLayer, latLngBounds, map as createMap, marker as createMarker } from 'leaflet';
import type { Coords, LatLngTuple, Map as LeafletMap } from 'leaflet';

import type { Coordinates } from '../position/types';
import { drawTile } from './drawTile.web';
import type { Region } from './types';
import { closestZoom } from './useCamera';
import type { Camera } from './useCamera';

export interface DrawnMarker {
  moveTo(place: Coordinates, duration?: number): void;
  remove(): void;
}

export interface DrawnMap extends Camera {
  addMarker(element: HTMLElement, place: Coordinates): DrawnMarker;
  remove(): void;
}

/** What the library needs of a style sheet. Its own would be fetched with the first screen. */
const styleSheet = `
.leaflet-container { overflow: hidden; touch-action: none; cursor: grab; user-select: none }
.leaflet-pane, .leaflet-tile, .leaflet-marker-icon, .leaflet-tile-container, .leaflet-layer {
  position: absolute; left: 0; top: 0 }
.leaflet-tile-pane { z-index: 1; pointer-events: none }
.leaflet-marker-pane { z-index: 2 }
.leaflet-marker-icon > div { position: absolute; width: max-content; transform: translate(-50%, -100%) }
.leaflet-zoom-animated { transform-origin: 0 0 }`;

const pointOf = ({ latitude, longitude }: Coordinates): LatLngTuple => [latitude, longitude];

const boundsOf = ({ latitude, longitude, latitudeDelta, longitudeDelta }: Region) =>
  latLngBounds(
    [latitude - latitudeDelta / 2, longitude - longitudeDelta / 2],
    [latitude + latitudeDelta / 2, longitude + longitudeDelta / 2],
  );

class DrawnTiles extends GridLayer {
  protected override createTile(place: Coords): HTMLElement {
    return drawTile(place);
  }
}

function addMarker(map: LeafletMap, element: HTMLElement, place: Coordinates): DrawnMarker {
  const icon = divIcon({ html: element, className: '', iconSize: [0, 0] });
  // The element takes the presses and the focus itself.
  const marker = createMarker(pointOf(place), { icon, interactive: false, keyboard: false }).addTo(map);
  let frame = 0;
  return {
    moveTo({ latitude, longitude }, duration = 0) {
      cancelAnimationFrame(frame);
      const { lat, lng } = marker.getLatLng();
      const start = performance.now();
      const step = () => {
        const share = duration ? Math.min((performance.now() - start) / duration, 1) : 1;
        marker.setLatLng([lat + (latitude - lat) * share, lng + (longitude - lng) * share]);
        if (share < 1) frame = requestAnimationFrame(step);
      };
      step();
    },
    remove() {
      cancelAnimationFrame(frame);
      marker.remove();
    },
  };
}

/** Makes a map of an element. It needs no tile server: its ground is drawn here. */
export function drawMap(element: HTMLElement): DrawnMap {
  const sheet = element.appendChild(
    Object.assign(document.createElement('style'), { textContent: styleSheet }),
  );
  const map = createMap(element, {
    attributionControl: false,
    zoomControl: false,
    zoomAnimation: false,
    fadeAnimation: false,
    minZoom: 2,
    maxZoom: closestZoom,
  }).setView([0, 0], 2);
  new DrawnTiles().addTo(map);
  // The library focuses the map at a press, which would scroll a half-hidden one, and its marker, from under the pointer.
  const focusInPlace = () => element.focus({ preventScroll: true });
  element.addEventListener('mousedown', focusInPlace, true);
  const sizes = new ResizeObserver(() => map.invalidateSize());
  sizes.observe(element);

  return {
    jumpTo: (region) => void map.fitBounds(boundsOf(region), { animate: false }),
    glideTo: (region) => void map.fitBounds(boundsOf(region)),
    fitTo: (points, { padding, animated }) =>
      void map.fitBounds(points.map(pointOf), {
        paddingTopLeft: [padding.left, padding.top],
        paddingBottomRight: [padding.right, padding.bottom],
        animate: animated,
      }),
    addMarker: (picture, place) => addMarker(map, picture, place),
    remove() {
      element.removeEventListener('mousedown', focusInPlace, true);
      sizes.disconnect();
      map.remove();
      sheet.remove();
    },
  };
}
