import { StyleSheet } from 'react-native';

import { SpacerSize } from '@/design/app';

/** How the parts of a card stand one above the other. */
export const cardStyles = StyleSheet.create({
  /** Parts that belong together. */
  close: { gap: SpacerSize.ONE },
  spread: { gap: SpacerSize.TWO },
  /** Blocks of their own. */
  apart: { gap: SpacerSize.FOUR },
  /** What parts two blocks. */
  between: { marginVertical: SpacerSize.FOUR },
  /** A price keeps some room before its figures: without it, they begin where the text above does. */
  price: { marginLeft: -SpacerSize.ONE },
  /** What ends each card at the same height, beside longer ones. */
  atFoot: { marginTop: 'auto' },
});
