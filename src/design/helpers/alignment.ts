/*
 * Translates names of places into flexbox styles. Each of the three exported functions comes from
 * one call of `placesOf`, which registers its styles when the module loads; later calls merely
 * look them up.
 */
import { StyleSheet, type ViewStyle } from 'react-native';

import { members } from '../members';

export const Alignable = members('ALIGNED_START', 'ALIGNED_CENTER', 'ALIGNED_END');
export type Alignable = keyof typeof Alignable;

export const Justifiable = members('JUSTIFIED_START', 'JUSTIFIED_CENTER', 'JUSTIFIED_END');
export type Justifiable = keyof typeof Justifiable;

function placesOf<Property extends 'alignItems' | 'alignSelf' | 'justifyContent'>(property: Property) {
  const places = StyleSheet.create({
    start: { [property]: 'flex-start' },
    center: { [property]: 'center' },
    end: { [property]: 'flex-end' },
  });
  // Both families of names share the same three styles, so either works with each property:
  // `justifyContent('ALIGNED_END')` equals `justifyContent('JUSTIFIED_END')`, which is `{
  // justifyContent: 'flex-end' }`.
  const styles = {
    ALIGNED_START: places.start,
    ALIGNED_CENTER: places.center,
    ALIGNED_END: places.end,
    JUSTIFIED_START: places.start,
    JUSTIFIED_CENTER: places.center,
    JUSTIFIED_END: places.end,
  };
  return (place?: Alignable | Justifiable) => place && (styles[place] as Pick<ViewStyle, Property>);
}

/** Styles for where things stand; an absent place sets nothing. */
export const alignItems = placesOf('alignItems');
export const alignSelf = placesOf('alignSelf');
export const justifyContent = placesOf('justifyContent');
