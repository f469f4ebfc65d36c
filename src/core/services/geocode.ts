import { buildSettings } from '@/core/config/buildSettings';
import type { HttpClient } from '@/core/http/httpClient';

/** A point on the earth, in degrees. */
export interface LatLng {
  lat: number;
  lng: number;
}

/** The service answers in GeoJSON. */
interface Places {
  features: { geometry: { coordinates: [longitude: number, latitude: number] } }[];
}

/**
 * Where an address is, the best match first; an empty list for one that nobody knows. Rejects when the service
 * fails. The phone's own geocoder is of no use here: it needs the location permission.
 */
export async function geocode(httpClient: HttpClient, address: string): Promise<{ position: LatLng }[]> {
  const query = address.trim();
  if (!query) return [];
  const url = `${buildSettings.GEOCODER_URL}/search?q=${encodeURIComponent(query)}`;
  const { data } = await httpClient.get<Places>(url);
  return data.features.map(({ geometry: { coordinates } }) => ({
    position: { lat: coordinates[1], lng: coordinates[0] },
  }));
}
