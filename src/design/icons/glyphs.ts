/**
 * One picture, drawn in a single colour on a square of 24 × 24: lines without fill, with round ends and joins,
 * and areas filled without lines.
 */
export interface Glyph {
  lines?: string;
  areas?: string;
}

/** Pictures by key: an icon's name without "tsr-" or "tsr-picto-". */
export const SVGicons: Readonly<Record<string, Glyph>> = {
  'arrow-right': { lines: 'M9 6l6 6l-6 6' },
  'ui-4g-5g': { lines: 'M4 12h16' },
};

const pictureOf = (key: string) => (Object.hasOwn(SVGicons, key) ? SVGicons[key] : undefined);

/** The picture of an icon's name, with or without its prefix; nothing for a name that has none. */
export function findGlyph(name: string | undefined): Glyph | undefined {
  const key = name?.replace('tsr-picto-', '').replace('tsr-', '');
  return key ? (pictureOf(key) ?? pictureOf(key.replace('ui-', ''))) : undefined;
}
