import { Hono } from 'hono';

import { removeAccentDiacritic } from '@/core/utils/texts';

import type { Feature } from '../Feature';
import { towns } from './towns';

const wordsOf = (text: string) => removeAccentDiacritic(text).toLowerCase().split(/\W+/);

/** Knows the middle of each town. In "rue de Paris Lille" the last one that is named is meant. */
function search(address: string) {
  const named = wordsOf(address).flatMap((word) =>
    Object.entries(towns).filter(([name]) => name.toLowerCase() === word),
  );
  return named.slice(-1).map(([label, { latitude, longitude }]) => ({
    type: 'Feature',
    geometry: { type: 'Point', coordinates: [longitude, latitude] },
    properties: { label },
  }));
}

const backend = () =>
  new Hono().get('/search', (context) => {
    const address = context.req.query('q');
    return address
      ? context.json({ type: 'FeatureCollection', features: search(address) })
      : context.json({ message: 'Il manque l’adresse' }, 400);
  });

export const geocoder: Feature = { backends: { 'geo.valmorin.example': [backend] } };
