import type { Android } from '../android/Android';
import type { View } from '../android/Views';

const pointFields = ['latitude', 'longitude'];
const regionFields = [...pointFields, 'latitudeDelta', 'longitudeDelta'];

/** react-native-maps. No map is drawn. A walk presses a marker by sending it `topPress`. */
export function maps(android: Android) {
  /** Places come as JSON, and one without a number ends the application. */
  const requiring = (fields: string[]) => (_map: View, json: string) => {
    const places = [JSON.parse(json) as Record<string, unknown>].flat();
    if (places.some((place) => fields.some((field) => typeof place[field] !== 'number')))
      android.fault(`Crash: the map can't read ${json}`);
  };

  /** Android fits places into view from as near as it may. */
  function fit(map: View, json: string) {
    requiring(pointFields)(map, json);
    const places = new Set((JSON.parse(json) as object[]).map((place) => JSON.stringify(place)));
    if (places.size === 1 && !map.props.maxZoom)
      android.fault(`The map shows a few metres around ${json}, and no street`);
  }

  android.turboModule('RNMapsAirModule', () => ({}));
  android.view('RNMapsMapView', {
    onCommit(view, before) {
      if (!before) android.clock.after(300, () => android.views.send(view, 'topMapReady'));
    },
    commands: { animateToRegion: requiring(regionFields), fitToCoordinates: fit },
  });
  android.view('RNMapsMarker', { commands: { animateToCoordinates() {} } });
}
