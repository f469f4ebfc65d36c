/*
 * Answers a search for parcel points around a position. It finds the town whose middle is closest,
 * then places the same four points around that middle and measures each from the position that was
 * asked for. The result is computed from constants alone, so the same coordinates give the same
 * answer.
 */
import minBy from 'lodash/minBy';

import { GatewayError } from '../../gateway/GatewayError';
import type { RootField } from '../../gateway/RootField';
import { postcodes, towns } from '../geocoder/towns';
import type { Town } from '../geocoder/towns';

type Place = (typeof towns)[Town];

const slot = (heureDebut: string, heureFin: string) => ({ heureDebut, heureFin });
/**
 * Null slots mean that the shop is closed on those days.
 */
const openOn = (days: string[], creneaux: ReturnType<typeof slot>[] | null) =>
  days.map((jourSemaine) => ({ jourSemaine, creneaux }));
const weekdays = ['Lundi', 'Mardi', 'Mercredi', 'Jeudi', 'Vendredi'];

/**
 * Sunday is listed, with null for its slots.
 */
const shopHours = [
  ...openOn(weekdays, [slot('09:00', '12:30'), slot('14:00', '19:00')]),
  ...openOn(['Samedi'], [slot('09:00', '13:00')]),
  ...openOn(['Dimanche'], null),
];
/**
 * Here Sunday has no entry at all, so a reader of the hours meets both ways of being closed.
 */
const longHours = openOn([...weekdays, 'Samedi'], [slot('07:30', '21:00')]);

/** Every town has these, so many degrees north and east of its middle. Nobody has surveyed the last one. */
const points = [
  {
    libelle: 'Presse du Marché',
    num: '14',
    rue: 'place du Marché',
    offset: [0.004, 0.006],
    hours: shopHours,
  },
  {
    libelle: 'Épicerie des Tilleuls',
    num: '3',
    rue: 'avenue des Tilleuls',
    offset: [-0.016, -0.026],
    hours: longHours,
  },
  { libelle: 'Pressing de la Gare', num: '58', rue: 'rue de la Gare', offset: [0.025, 0.038], hours: null },
  { libelle: 'Fleurs et Colis', num: '7', rue: 'rue Haute', offset: null, hours: shopHours },
] as const;

const metresPerDegree = 111_200;

/**
 * Treats the earth as flat, which is good enough within a town. A degree of longitude shrinks with
 * the cosine of the latitude, so the east part is scaled before the two are combined. From the
 * middle of Paris, an offset of 0.004 north and 0.006 east gives about 625 metres.
 */
function metresBetween(from: Place, to: Place): number {
  const east = (to.longitude - from.longitude) * Math.cos((from.latitude * Math.PI) / 180);
  return Math.round(Math.hypot(to.latitude - from.latitude, east) * metresPerDegree);
}

/** The points of the nearest town. Coordinates come as texts. */
export const rechercherPointsRelais: RootField = ({ args }) => {
  const place = { latitude: Number(args.latitude), longitude: Number(args.longitude) };
  // Checked apart from NaN because Number(null) is 0, which would pass as a coordinate.
  const areTexts = typeof args.latitude === 'string' && typeof args.longitude === 'string';
  if (!areTexts || Object.values(place).some(Number.isNaN)) throw new GatewayError('Coordonnées invalides');
  // There is no limit on distance: a position far from every town still gets the closest. The `!`
  // holds because `towns` isn't empty.
  const ville = minBy(Object.keys(towns) as Town[], (name) => metresBetween(place, towns[name]))!;
  const { latitude, longitude } = towns[ville];
  return {
    items: points.map(({ libelle, num, rue, offset, hours }) => {
      // Offsets count from the town's middle, not from the asked position. Without an offset the
      // coordinates stay null, and the distance falls back to a fixed 4800. The points keep the
      // order of the list and aren't sorted by distance.
      const coordonneesGps = offset && { latitude: latitude + offset[0], longitude: longitude + offset[1] };
      return {
        libelle,
        adresse: { num, rue, cp: postcodes[ville], ville, coordonneesGps },
        distanceLocalisation: coordonneesGps ? metresBetween(place, coordonneesGps) : 4800,
        horairesHabituels: hours,
      };
    }),
  };
};
