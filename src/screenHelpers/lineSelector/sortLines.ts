import cloneDeep from 'lodash/cloneDeep';

import type { Maybe } from '@/core/types/Answered';
import type { Contract } from '@/core/types/contract';
import { is4GBox, isKubo, isMobileBloqued, isMobileNotBloqued } from '@/core/utils/lineTypes';

/** A line in an order that an older version kept. */
export interface SavedLine {
  id: string;
  title?: string;
}

const positionIn = (saved: SavedLine[], { id }: Contract): number =>
  saved.findIndex((entry) => entry.id === id);

/** Compares two lines that both stand in a saved order. */
export const sortByUserChoice = (saved: SavedLine[], a: Contract, b: Contract): number =>
  positionIn(saved, b) < positionIn(saved, a) ? 1 : -1;

/** The first test that holds gives a line's place among the kinds. */
const kinds = [isMobileNotBloqued, isMobileBloqued, isKubo, is4GBox];

export function getLineCategorie(line: Contract, preferredNumber: string): number {
  if (line.numeroTel === preferredNumber) return 0;
  const kind = kinds.findIndex((holds) => holds(line));
  return (kind < 0 ? kinds.length : kind) + 1;
}

/** Compares two lines by their kinds, then by their numbers. */
export function sortDefault(a: Contract, b: Contract, preferredNumber: string): number {
  const difference = getLineCategorie(a, preferredNumber) - getLineCategorie(b, preferredNumber);
  if (difference !== 0) return Math.sign(difference);
  if (!a.numeroTel || !b.numeroTel || a.numeroTel === b.numeroTel) return 0;
  // Digits stand alike in every language, and `localeCompare` would load them all.
  return a.numeroTel < b.numeroTel ? -1 : 1;
}

/** Compares two lines, of which those in the saved order come first. */
export function completeSort(saved: SavedLine[], a: Contract, b: Contract, preferredNumber: string): number {
  const isSavedA = positionIn(saved, a) >= 0;
  const isSavedB = positionIn(saved, b) >= 0;
  if (isSavedA && isSavedB) return sortByUserChoice(saved, a, b);
  if (isSavedA || isSavedB) return isSavedA ? -1 : 1;
  return sortDefault(a, b, preferredNumber);
}

/** The lines that have a number, in their order. They are copies: nobody changes a store's records by them. */
export const filterLineSelector = <Line extends Contract>(
  lines: Maybe<Line[]>,
  saved: SavedLine[],
  preferredNumber: string,
): Line[] =>
  cloneDeep(lines?.filter(({ numeroTel }) => numeroTel) ?? []).sort((a, b) =>
    completeSort(saved, a, b, preferredNumber),
  );

/** The lines in the order of a list of ids; those that it doesn't name come last, in the order that they had. */
export function sortByIds<Line extends Contract>(lines: Line[], ids: string[]): Line[] {
  const positions = new Map(ids.map((id, position) => [id, position]));
  const positionOf = ({ id }: Contract) => positions.get(id ?? '') ?? ids.length;
  return [...lines].sort((a, b) => positionOf(a) - positionOf(b));
}

export const getTitle = (id: string, entries: SavedLine[]): string | undefined =>
  entries.find((entry) => entry.id === id)?.title;
