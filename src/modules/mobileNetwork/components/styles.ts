import { StyleSheet } from 'react-native';

import { SpacerSize } from '@/design/app';

export const layout = StyleSheet.create({
  close: { gap: SpacerSize.TWO },
  apart: { gap: SpacerSize.FOUR },
  row: { flexDirection: 'row', alignItems: 'center', gap: SpacerSize.THREE },
  centred: { flexDirection: 'row', justifyContent: 'center' },
  rest: { flex: 1, alignSelf: 'center' },
});
