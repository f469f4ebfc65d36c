import { StyleSheet } from 'react-native';

import { SpacerSize } from '@/design/app';

export const stack = StyleSheet.create({ close: { gap: SpacerSize.TWO }, apart: { gap: SpacerSize.FOUR } });
