import type { ReactElement } from 'react';
import { StyleSheet, unstable_createElement } from 'react-native';

import { lineWidth } from '../helpers/lineWidth';
import { findGlyph } from '../icons/glyphs';
import type { GlyphProps } from './Glyph';

declare module 'react-native' {
  /** React Native Web's way to an element of the page that takes native styles. */
  function unstable_createElement(type: string, props: object): ReactElement;
}

/** The browser's own drawing: a screen full of icons costs one element for each. */
export function Glyph({ name, size, color, testID, label, style, ...rest }: GlyphProps) {
  const glyph = findGlyph(name);
  return unstable_createElement('svg', {
    width: size,
    height: size,
    viewBox: '0 0 24 24',
    testID,
    style: [styles.whole, style],
    ...(label ? { role: 'img', 'aria-label': label } : { 'aria-hidden': true }),
    ...rest,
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

const styles = StyleSheet.create({ whole: { flexShrink: 0 } });
