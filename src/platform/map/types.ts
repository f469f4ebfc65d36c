import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import type { Coordinates } from '../position/types';

/** A centre, and how many degrees are at least shown around it. */
export interface Region extends Coordinates {
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface MapMarker extends Coordinates {
  key: string;
  /** What a screen reader says. */
  label: string;
  /** Its picture. The middle of its lower edge stands on the place. */
  picture: ReactNode;
  /** How long it takes to glide to new coordinates, in milliseconds; without it, it jumps. */
  moveDuration?: number;
}

interface FitOptions {
  /** The room that stays free at each edge, in points. */
  padding: { top: number; right: number; bottom: number; left: number };
  animated: boolean;
}

/** What is asked before the map is ready is done when it is. */
export interface MapHandle {
  jumpTo(region: Region): void;
  /** Shows all of these points. */
  fitTo(points: Coordinates[], options: FitOptions): void;
}

/** A light map that can be moved and zoomed. It has no size of its own. Import it from a screen that loads late. */
export interface MapViewProps {
  ref?: Ref<MapHandle>;
  /** Shown at first, and again whenever one of its numbers changes. */
  region: Region;
  markers: MapMarker[];
  /** Without it, markers can't be pressed. The map does not move by itself. */
  onMarkerPress?: (key: string) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}
