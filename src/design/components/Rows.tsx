import { StyleSheet, View, type ViewProps } from 'react-native';

import { GapSize } from '../helpers/spacing';

interface RowsProps extends ViewProps {
  /** The space between rows: a member of `GapSize`, or any number of points. */
  gap?: number;
}

/** A vertical stack of `Row` children. */
export function Rows({ gap = GapSize.TWO, style, ...rest }: RowsProps) {
  return <View style={[styles.full, { gap }, style]} {...rest} />;
}

Rows.displayName = 'Rows';

export function Row({ style, ...rest }: ViewProps) {
  return <View style={[styles.full, style]} {...rest} />;
}

Row.displayName = 'Row';

const styles = StyleSheet.create({ full: { width: '100%' } });
