import type { ReactElement } from 'react';
import * as NativeWeb from 'react-native';

import { lineWidth } from '../helpers/lineWidth';
import { findGlyph } from '../icons/glyphs';
import type { GlyphProps } from './Glyph';

type CreateElement = (type: string, props: object) => ReactElement;

/** React Native Web's own way to an element that takes native styles; the phone's types do not list it. */
const { unstable_createElement: createElement } = NativeWeb as unknown as {
  unstable_createElement: CreateElement;
};

/** The browser's own drawing: a screen full of icons costs one element for each. */
export function Glyph({ name, size, color, testID, label, style }: GlyphProps) {
  const glyph = findGlyph(name);
  return createElement('svg', {
    width: size,
    height: size,
    viewBox: '0 0 24 24',
    testID,
    style: [{ flexShrink: 0 }, style],
    ...(label ? { role: 'img', 'aria-label': label } : { 'aria-hidden': true }),
    children: (
      <>
        {glyph?.lines && (
          <path
            d={glyph.lines}
            fill="none"
            stroke={color}
            strokeWidth={lineWidth(size)}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        )}
        {glyph?.areas && <path d={glyph.areas} fill={color} />}
      </>
    ),
  });
}
