/*
 * Serves address searches over HTTP, answering with GeoJSON. A request passes its text to
 * `search`, which looks for a town's name in it.
 */
import { Hono } from 'hono';

import type { Feature } from '../Feature';
import { rechercherAdresses } from './addressSearch';
import { townIn, towns } from './towns';

/** Knows the middle of each town. */
function search(address: string) {
  const label = townIn(address);
  // An unknown town is an empty result, not an error.
  if (!label) return [];
  const { latitude, longitude } = towns[label];
  // GeoJSON puts the longitude first.
  const geometry = { type: 'Point', coordinates: [longitude, latitude] };
  return [{ type: 'Feature', geometry, properties: { label } }];
}

const backend = () =>
  new Hono().get('/search', (context) => {
    // A missing or empty `q` is answered with 400.
    const address = context.req.query('q');
    return address
      ? context.json({ type: 'FeatureCollection', features: search(address) })
      : context.json({ message: "Il manque l'adresse" }, 400);
  });

export const geocoder: Feature = {
  fields: { rechercherAdresses },
  backends: { 'geo.valmorin.example': [backend] },
};
