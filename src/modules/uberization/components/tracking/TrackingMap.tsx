import { useEffect, useRef, useState } from 'react';
import { Image, StyleSheet, useWindowDimensions } from 'react-native';
import type { ImageSourcePropType } from 'react-native';

import { Icon, IconName, IconSize } from '@/design/app';
import { MapView } from '@/platform/map';
import type { MapHandle, MapMarker } from '@/platform/map/types';
import type { Coordinates } from '@/platform/position/types';

import { filterLocations } from '../../rules';
import { t } from '../../wording.fr';

interface TrackingMapProps {
  /** The technician's and the house's; each is drawn once it is known. */
  position: Coordinates | undefined;
  coordinates: Coordinates | undefined;
  isStarted: boolean;
  isCalledOff: boolean;
}

const france = {
  latitude: 46.71895199999997,
  longitude: 1.746827000000053,
  latitudeDelta: 9.040842773129228,
};

const styles = StyleSheet.create({ map: { flexGrow: 1, minHeight: 280 }, car: { width: 65, height: 29 } });

// Made once: Android draws a marker again whenever its picture is another element.
const car = (source: unknown) => (
  <Image source={source as ImageSourcePropType} fadeDuration={0} style={styles.car} />
);
const carLeft = car(require('@/assets/visit/car-left.webp'));
const carRight = car(require('@/assets/visit/car-right.webp'));
const pin = <Icon name={IconName.MARKER} size={IconSize.LARGE} />;

function markersOf(home: Coordinates | undefined, technician: Coordinates | undefined): MapMarker[] {
  const markers: MapMarker[] = [];
  if (home) {
    markers.push({ ...home, key: 'home', label: t('modules.uberization.onTheWay.homeMarker'), picture: pin });
  }
  if (technician) {
    markers.push({
      ...technician,
      key: 'technician',
      label: t('modules.uberization.onTheWay.technicianMarker'),
      picture: home && home.longitude > technician.longitude ? carRight : carLeft,
      moveDuration: 500,
    });
  }
  return markers;
}

/** The house and the car, kept in view together. */
export function TrackingMap({ position, coordinates: home, isStarted, isCalledOff }: TrackingMapProps) {
  const map = useRef<MapHandle>(null);
  const { width, height } = useWindowDimensions();
  const [initialRegion] = useState({ ...france, longitudeDelta: (france.latitudeDelta * width) / height });
  const technician = isCalledOff ? undefined : position;
  const isOver = isStarted || isCalledOff;

  useEffect(() => {
    if (!technician && !isOver) return;
    const [top, left] = [Math.round(height / 10), Math.round(width / 10)];
    const padding = { top, bottom: top, left, right: left };
    map.current?.fitTo(filterLocations([home, technician]), { padding, animated: !!technician });
  }, [home, technician, isOver, width, height]);

  return (
    <MapView ref={map} region={initialRegion} markers={markersOf(home, technician)} style={styles.map} />
  );
}
