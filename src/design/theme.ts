import { members } from './members';

/**
 * Every colour, by token. The application names colours by their use; the older vocabulary of the feature
 * packages names them by rank and shade. Where both mean one colour, both rows hold one value.
 */
const colors = {
  BACKGROUND: '#fff',
  MAIN: '#25465f',
  MAIN_FADE: '#eff2f8',
  ACCENT: '#cc4e01',
  FONT: '#25465f',
  FONT_PLACEHOLDER: '#6f6f6f',
  STROKE: '#BBC6CD',
  SUCCESS: '#007B52',
  SUCCESS_FADE: '#E3F1E2',
  INFO: '#0C7B91',
  INFO_FADE: '#EAF2F4',
  /** Its shade for links and texts: dark enough to be read on every tint. */
  INFO_TEXT: '#0A6F83',
  WARNING: '#F6BB33',
  WARNING_FADE: '#FAF2E2',
  /** The warning colour is too light to be read: this is its shade for texts. */
  WARNING_TEXT: '#8A5B00',
  ERROR: '#D42D02',
  ERROR_FADE: '#F6E4E4',
  DISABLED: '#818283',
  DISABLED_FADE: '#F5F6F8',
  NEUTRAL: '#BBC6CD',
  NEUTRAL_FADE: '#F8F9FA',

  PRIMARY: '#CC4E0A',
  SECONDARY: '#0C7B91',
  SECONDARY20: '#EAF2F4',
  SECONDARY30: '#B6D7DE',
  SECONDARY60: '#317D8D',
  TERTIARY: '#25465F',
  TERTIARY20: '#D3DADF',
  TERTIARY60: '#4A667B',
  TERTIARY70: '#3B586F',
  WHITE: '#FFFFFF',
  GREY: '#9B9B9B',
  GREY_DARK: '#6B6B6B',
  GREY_LIGHT: '#F5F6F8',
  GREY_LIGHTER: '#F8F9FA',
  GREY_DISABLED: '#818283',
  GREY10: '#F9F9F9',
  GREY20: '#EEEEEE',
  GREY30: '#E1E1E1',
  GREY60: '#7F7F7F',
  GREY80: '#5A5A5A',
  SUCCESS20: '#E3F1E2',
  WARNING20: '#FAF2E2',
  DANGER: '#D42D02',
  ERROR20: '#F6E4E4',

  transparent: 'transparent',
} as const;

export type ColorToken = keyof typeof colors;

/** The colours that the application's screens name. */
export const TesseraColor = members(
  'BACKGROUND',
  'MAIN',
  'MAIN_FADE',
  'ACCENT',
  'FONT',
  'SUCCESS',
  'SUCCESS_FADE',
  'INFO',
  'INFO_FADE',
  'WARNING',
  'WARNING_FADE',
  'ERROR',
  'ERROR_FADE',
  'DISABLED',
  'DISABLED_FADE',
  'NEUTRAL',
  'NEUTRAL_FADE',
);
export type TesseraColor = keyof typeof TesseraColor;

/** A map, so that a token from outside cannot reach what an object inherits. */
const colorByToken = new Map<string, string>(Object.entries(colors));

/** The colour of a token; an absent or unknown token gives "", which draws nothing. */
export const getColorStyle = (token?: string): string => colorByToken.get(token ?? '') ?? '';

export const getBackgroundStyle = getColorStyle;

/**
 * One family for each weight. The family alone makes a text bold: beside it, `fontWeight: 'bold'` would send
 * Android to a font of the system.
 */
export const fonts = {
  regular: 'valmorin_read_regular',
  medium: 'valmorin_read_medium',
  bold: 'valmorin_read_semibold',
  speak: 'valmorin_speak_bold',
} as const;

/** Red, green and blue, from 0 to 255. */
export const channels = (color: string): number[] => {
  const digits = color.slice(1);
  const wide = digits.length === 3 ? [...digits].map((digit) => digit + digit).join('') : digits;
  return [0, 2, 4].map((start) => parseInt(wide.slice(start, start + 2), 16));
};

/** A grey as bright as the colour, then lightened by a quarter: quieter than the colour, and still readable. */
export function grayscale(color: string): string {
  const [red = 0, green = 0, blue = 0] = channels(color);
  const brightness = 0.299 * red + 0.587 * green + 0.114 * blue;
  const lightened = Math.round(255 - (255 - brightness) * 0.75);
  return `#${lightened.toString(16).padStart(2, '0').repeat(3)}`;
}
