/*
 * Lists colour names as values and as a type, and gives three of them a fixed text colour.
 */
import { members } from '../../members';

/** The colours that the feature packages name: by rank and shade, not by use. */
export const TesseraColor = members(
  'PRIMARY',
  'SECONDARY',
  'SECONDARY20',
  'SECONDARY30',
  'SECONDARY60',
  'TERTIARY',
  'TERTIARY20',
  'TERTIARY60',
  'TERTIARY70',
  'WHITE',
  'GREY',
  'GREY_DARK',
  'GREY_LIGHT',
  'GREY_LIGHTER',
  'GREY_DISABLED',
  'GREY10',
  'GREY20',
  'GREY30',
  'GREY60',
  'GREY80',
  'SUCCESS',
  'SUCCESS20',
  'INFO',
  'WARNING',
  'WARNING20',
  'DANGER',
  'ERROR',
  'ERROR20',
);
export type TesseraColor = keyof typeof TesseraColor;

/**
 * These values do not come from the theme. The other names in `TesseraColor` get the same fallback
 * as an unknown name.
 */
const textColors = new Map([
  ['PRIMARY', '#fe544b'],
  ['SECONDARY', '#109db9'],
  ['TERTIARY', '#25465f'],
]);

export const getTextStyle = (name?: string) => textColors.get(name ?? '') ?? '';
