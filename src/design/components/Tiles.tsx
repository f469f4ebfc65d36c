import { StyleSheet, View, type ViewProps } from 'react-native';

import { alignItems, justifyContent, type Alignable } from '../helpers/alignment';
import { SpacerSize } from '../helpers/spacing';

export interface TilesProps extends ViewProps {
  /** Where the tiles stand from side to side. */
  align?: Alignable;
  verticalAlign?: Alignable;
}

/** A row of tiles; those as wide as the row stand below each other. */
export function Tiles({ align, verticalAlign, style, ...rest }: TilesProps) {
  return <View style={[styles.row, justifyContent(align), alignItems(verticalAlign), style]} {...rest} />;
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    width: '100%',
    rowGap: SpacerSize.FOUR,
    columnGap: SpacerSize.TWO,
  },
});
