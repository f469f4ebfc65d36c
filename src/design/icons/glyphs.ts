import { SVGicons, type Glyph, type GlyphKey } from './tables/SVGicons';

const pictureOf = (key: string): Glyph | undefined =>
  Object.hasOwn(SVGicons, key) ? SVGicons[key as GlyphKey] : undefined;

/** The picture of an icon's name, with or without its prefix; nothing for a name that has none. */
export function findGlyph(name: string | undefined): Glyph | undefined {
  const key = name?.replace('tsr-picto-', '').replace('tsr-', '');
  return key ? (pictureOf(key) ?? pictureOf(key.replace('ui-', ''))) : undefined;
}
