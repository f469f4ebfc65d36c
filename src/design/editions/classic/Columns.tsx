import { useContext } from 'react';
import { StyleSheet } from 'react-native';

import {
  Column,
  ColumnsContext,
  Columns as Shared,
  type ColumnProps,
  type ColumnsProps as SharedProps,
} from '../../components/Columns';

interface ColumnsProps extends Pick<SharedProps, 'children' | 'style' | 'testID' | 'onLayout'> {
  /** The row stands in the middle of its parent. */
  centered?: boolean;
  /** The row fills its parent, and its columns stand in the middle of it. */
  verticalCentered?: boolean;
  gapless?: boolean;
  /** The room that each column keeps around its content. */
  marginSize?: number;
  /** The columns stand in a strip that scrolls sideways. */
  inlined?: boolean;
}

export function Columns({
  centered,
  verticalCentered,
  gapless,
  marginSize,
  inlined,
  ...props
}: ColumnsProps) {
  if (inlined && !gapless) return <Shared scrollable {...props} style={styles.strip} />;
  const { style, ...rest } = props;
  return (
    <Shared
      gap={0}
      columnPadding={inlined ? undefined : marginSize}
      style={[centered && styles.centered, verticalCentered && styles.verticalCentered, style]}
      {...rest}
      // Only web pages wrap these columns.
      multiline={false}
    />
  );
}

Columns.displayName = 'Columns';

interface ColumnsItemProps extends Omit<ColumnProps, 'verticalAlign'> {
  verticalCenter?: boolean;
  centered?: boolean;
}

export function ColumnsItem({ size, verticalCenter, centered, align, style, ...rest }: ColumnsItemProps) {
  const { form } = useContext(ColumnsContext);
  return (
    <Column
      size={size || (form === 'strip' ? 1 : 12)}
      align={centered ? 'ALIGNED_CENTER' : (align ?? 'ALIGNED_START')}
      style={[verticalCenter && styles.middle, style]}
      {...rest}
      // Only web pages fit these columns to their content.
      narrow={false}
    />
  );
}

ColumnsItem.displayName = 'ColumnsItem';

const styles = StyleSheet.create({
  strip: { paddingLeft: 16 },
  centered: { alignSelf: 'center' },
  verticalCentered: { flex: 1, justifyContent: 'center' },
  middle: { justifyContent: 'center' },
});
