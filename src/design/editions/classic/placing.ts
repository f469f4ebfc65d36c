/*
 * Names spacings and sticky positions, and translates alignment names into flexbox values.
 */
import type { Alignable, Justifiable } from '../../helpers/alignment';
import { members } from '../../members';

export enum SpacerSize {
  NONE = 0,
  SMALLER = 4,
  SMALL = 8,
  MEDIUM = 16,
  LARGE = 24,
  HUGE = 32,
}

export const StickyPosition = members('TOP', 'BOTTOM');
export type StickyPosition = keyof typeof StickyPosition;

const places = {
  ALIGNED_START: 'flex-start',
  ALIGNED_CENTER: 'center',
  ALIGNED_END: 'flex-end',
  JUSTIFIED_START: 'flex-start',
  JUSTIFIED_CENTER: 'center',
  JUSTIFIED_END: 'flex-end',
} as const;

/**
 * ALIGNED_END gives "flex-end". Without a place the result is undefined, which leaves the style
 * property unset.
 */
export const getAlignStyle = (place?: Alignable) => place && places[place];
export const getJustifyStyle = (place?: Justifiable) => place && places[place];
