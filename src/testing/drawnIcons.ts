import { screen } from '@testing-library/react-native';

import { Glyph, type GlyphProps } from '@/design/components/Glyph';

/** For tests: the pictures on the screen, in order. Most are decoration, which no role or label finds. */
export const drawnIcons = () =>
  (screen.UNSAFE_queryAllByType(Glyph) as { props: GlyphProps }[]).map(({ props }) => props);
