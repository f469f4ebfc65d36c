import { StyleSheet } from 'react-native';

import { SpacerSize } from '@/design/app';

/** How blocks stand one above the other. */
export const stack = StyleSheet.create({
  close: { gap: SpacerSize.TWO },
  apart: { gap: SpacerSize.FOUR },
});
