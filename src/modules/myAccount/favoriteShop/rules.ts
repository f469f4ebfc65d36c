/*
 * Decides when a shop is open, how far away it is and in what order shops stand. Opening goes from
 * the dated exceptions to the usual week, and then to the slot that contains the present time. The
 * sortings return their shops in a new array or untouched, so they can be chained: byTown keeps
 * the order it receives among equal ranks. Apart from the clock, the results depend on the
 * arguments alone.
 */
import { formatISO } from 'date-fns/formatISO';

import type { LatLng } from '@/core/services/geocode';
import type { Maybe } from '@/core/types/Answered';
import { isTimeBetween } from '@/core/utils/dates';
import { currentDay } from '@/core/utils/dateTexts';
import { fuzzySearch } from '@/core/utils/fuzzySearch';
import { removeAccentDiacritic } from '@/core/utils/texts';
import type { Coordinates } from '@/platform/position/types';

import type { DatedHours, Shop, Slot, Weekday } from './types';

/**
 * Keeps the date of a longer timestamp: "2026-03-10T00:00:00" becomes "2026-03-10". Dates in this
 * form can be compared as plain text.
 */
const dayOf = (date: Maybe<string>) => date?.slice(0, 10);
const today = () => formatISO(new Date(), { representation: 'date' });

export const getShopUsualHours = (days: Maybe<Weekday[]>): Slot[] =>
  days?.find(({ jourSemaine }) => jourSemaine === currentDay())?.creneaux ?? [];

/** Undefined when today is a day like any other. */
export const getShopExceptionalHours = (entries: Maybe<DatedHours[]>): Slot[] | undefined =>
  entries?.find(({ dateJour }) => dayOf(dateJour) === today())?.creneaux ?? undefined;

export const isOpeningHours = ({ heureDebut, heureFin }: Slot): boolean =>
  isTimeBetween(heureDebut, heureFin);

const isOnLeave = ({ joursFermetureExceptionnelles: periods }: Shop) =>
  !!periods?.some(({ dateDebut, dateFin }) => {
    const first = dayOf(dateDebut);
    // Both ends are included, and a period without an end lasts a single day. Without a start it
    // is ignored.
    return !!first && first <= today() && today() <= (dayOf(dateFin) ?? first);
  });

function slotsOfToday(shop: Shop): Slot[] {
  const exceptional =
    getShopExceptionalHours(shop.joursOuvertureExceptionnelles) ??
    getShopExceptionalHours(shop.horairesExceptionnels);
  // Exceptions win over a closing period: a shop on leave from the 1st to the 10th that has an
  // exceptional opening on the 5th is open in those hours. An empty list of exceptional slots is
  // kept by ?? and means closed, without falling back to the usual hours.
  return exceptional ?? (isOnLeave(shop) ? [] : getShopUsualHours(shop.horairesHabituels));
}

/** The slot in which the shop is open right now; undefined while it is closed. */
export const currentSlot = (shop: Shop): Slot | undefined => slotsOfToday(shop).find(isOpeningHours);

const earthRadius = 6371;
const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** In kilometres, as the crow flies. */
export function distFromLatAndLong(lat1: number, lng1: number, lat2: number, lng2: number): number {
  const northward = Math.sin(radians(lat2 - lat1) / 2) ** 2;
  const eastward =
    Math.cos(radians(lat1)) * Math.cos(radians(lat2)) * Math.sin(radians(lng2 - lng1) / 2) ** 2;
  // Rounding can push the root slightly above 1 for points on opposite sides of the globe, and
  // asin would then give NaN.
  return 2 * earthRadius * Math.asin(Math.min(1, Math.sqrt(northward + eastward)));
}

export function coordinatesOf(shop: Maybe<Shop>): Coordinates | undefined {
  const { latitude, longitude } = shop?.etablissement?.adresse?.coordonneesGps ?? {};
  // Compared with null because 0 is a valid coordinate, on the equator or the prime meridian.
  return latitude == null || longitude == null ? undefined : { latitude, longitude };
}

export function distanceTo(shop: Shop, { lat, lng }: LatLng): number | undefined {
  const place = coordinatesOf(shop);
  return place && distFromLatAndLong(place.latitude, place.longitude, lat, lng);
}

/** The nearest first, and those without coordinates last. */
export function byDistance(shops: Shop[], origin: LatLng): Shop[] {
  // A finite number matters: two shops without coordinates then differ by 0, where Infinity minus
  // Infinity would give NaN.
  const distance = (shop: Shop) => distanceTo(shop, origin) ?? Number.MAX_VALUE;
  return [...shops].sort((a, b) => distance(a) - distance(b));
}

const townOf = (shop: Shop) => removeAccentDiacritic(shop.etablissement?.adresse?.ville ?? '');

/** Brings the shops of the towns that match to the front, the best match first. None is left out. */
export function byTown(shops: Shop[], typed: string): Shop[] {
  const wanted = removeAccentDiacritic(typed.trim());
  if (!wanted) return shops;
  // Each town is searched once, however many shops it has, so its shops share one rank.
  const towns = fuzzySearch([...new Set(shops.map(townOf))], wanted);
  // If two towns match, their shops rank 0 and 1 and all the others 2.
  const rank = (shop: Shop) => (towns.includes(townOf(shop)) ? towns.indexOf(townOf(shop)) : towns.length);
  return [...shops].sort((a, b) => rank(a) - rank(b));
}
