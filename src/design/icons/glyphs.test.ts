import { findGlyph } from './glyphs';
import { SVGicons } from './tables/SVGicons';

test.each([
  ['tsr-arrow-right', SVGicons['arrow-right']],
  ['arrow-right', SVGicons['arrow-right']],
  ['tsr-picto-payment-visa', SVGicons['payment-visa']],
  ['tsr-ui-4g-5g', SVGicons['ui-4g-5g']],
  ['tsr-ui-search', SVGicons.search],
  ['tsr-no-such-picture', undefined],
  ['constructor', undefined],
  ['', undefined],
  [undefined, undefined],
])('%s finds its picture', (name, picture) => {
  expect(findGlyph(name)).toBe(picture);
});
