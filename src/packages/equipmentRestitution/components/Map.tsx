import { useWindowDimensions } from 'react-native';

import { Icon, IconName } from '@/design/editions/restitution';
import { MapView } from '@/platform/map';
import type { Region } from '@/platform/map/types';

import { fallbackPosition } from '../platform';

interface MapProps {
  region: Region;
  /** A coordinate of 0 is not known. Keys may repeat. */
  markerList: { key: string; label: string; latitude: number; longitude: number }[];
  selectedMarkerId: string;
  onMarkerClick: (key: string) => void;
}

export function Map({ region, markerList, selectedMarkerId, onMarkerClick }: MapProps) {
  const height = (useWindowDimensions().height * 2) / 3;
  const markers = markerList.map(({ key, label, latitude, longitude }, index) => ({
    key: String(index),
    label,
    latitude: latitude || fallbackPosition.lat,
    longitude: longitude || fallbackPosition.lng,
    picture: (
      <Icon
        name={IconName.MARKER_SOLID}
        size="large"
        color={key === selectedMarkerId ? 'INFO' : 'TERTIARY'}
      />
    ),
  }));
  return (
    <MapView
      region={region}
      markers={markers}
      onMarkerPress={(index) => onMarkerClick(markerList[Number(index)]?.key ?? '')}
      style={{ height }}
    />
  );
}
