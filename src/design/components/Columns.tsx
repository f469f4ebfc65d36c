import { createContext, useContext } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View, type ViewProps } from 'react-native';

import { alignItems, alignSelf, justifyContent, type Alignable } from '../helpers/alignment';
import { GapSize, pageMargin } from '../helpers/spacing';

/** How a row lays out its columns: side by side, over several lines, or as a strip that scrolls. */
interface Arrangement {
  form: 'row' | 'lines' | 'strip';
  gap: number;
  /** The room that each column keeps around its content. */
  columnPadding?: number;
  /** The width that the columns of a strip share. */
  width?: number;
}

export const ColumnsContext = createContext<Arrangement>({ form: 'row', gap: 0 });

export interface ColumnsProps extends ViewProps {
  /** Where the columns stand from side to side, when they leave room. */
  align?: Alignable;
  verticalAlign?: Alignable;
  /** The space between columns: a member of `GapSize`, or any number of points. */
  gap?: number;
  /** Columns that do not fit start a new line. */
  multiline?: boolean;
  /** The row scrolls sideways, and shows that more follows. */
  scrollable?: boolean;
  /** A row that scrolls reaches the edges of the screen, through the margin of its block. */
  fullBleed?: boolean;
  fullheight?: boolean;
  /** The room that each column keeps around its content. */
  columnPadding?: number;
}

export function Columns({ scrollable, fullBleed, ...props }: ColumnsProps) {
  if (scrollable) return <Strip fullBleed={fullBleed} {...props} />;
  const { align, verticalAlign, gap = GapSize.TWO, columnPadding, ...others } = props;
  const { multiline, fullheight, style, ...rest } = others;
  return (
    <ColumnsContext value={{ form: multiline ? 'lines' : 'row', gap, columnPadding }}>
      <View
        style={[
          styles.row,
          multiline ? [styles.lines, { margin: -gap / 2 }] : [styles.full, { gap }],
          fullheight && styles.fullheight,
          alignItems(verticalAlign),
          justifyContent(align),
          style,
        ]}
        {...rest}
      />
    </ColumnsContext>
  );
}

Columns.displayName = 'Columns';

function Strip({ gap = GapSize.THREE, verticalAlign, fullBleed, style, ...rest }: ColumnsProps) {
  const { width } = useWindowDimensions();
  return (
    <ColumnsContext value={{ form: 'strip', gap, width: width - 80 }}>
      <ScrollView
        horizontal
        // The arrow keys move it, also when no column can take the focus.
        tabIndex={0}
        showsHorizontalScrollIndicator={false}
        style={[styles.strip, fullBleed && styles.bleed]}
      >
        <View
          style={[styles.row, { gap }, fullBleed && styles.inset, alignItems(verticalAlign), style]}
          {...rest}
        />
      </ScrollView>
    </ColumnsContext>
  );
}

export interface ColumnProps extends ViewProps {
  /** Its share of the row, in twelfths. */
  size?: number | string;
  /** Takes the width of its content. */
  narrow?: boolean;
  /** Leaves so many twelfths empty before it. */
  offset?: number | string;
  align?: Alignable;
  /** Where the column stands beside taller ones. */
  verticalAlign?: Alignable;
}

const twelfths = (size: number | string) => `${(Number(size) / 12) * 100}%` as const;

function widthOf({ size, offset }: ColumnProps, { form, gap, width = 0 }: Arrangement) {
  if (form === 'strip') return size !== undefined && { width: (width * Number(size)) / 12 };
  if (form === 'lines') return { width: twelfths(size ?? 12), padding: gap / 2 };
  // A weight alone would take the room that an offset leaves on the other side.
  if (offset) return { width: twelfths(size ?? 12), marginLeft: twelfths(offset) };
  return { flex: Number(size ?? 12) };
}

export function Column({ size, narrow, offset, align, verticalAlign, style, ...rest }: ColumnProps) {
  const arrangement = useContext(ColumnsContext);
  return (
    <View
      style={[
        narrow ? styles.narrow : widthOf({ size, offset }, arrangement),
        !!arrangement.columnPadding && { padding: arrangement.columnPadding },
        alignItems(align),
        alignSelf(verticalAlign),
        style,
      ]}
      {...rest}
    />
  );
}

Column.displayName = 'Column';

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  full: { width: '100%' },
  lines: { flexWrap: 'wrap' },
  fullheight: { flexGrow: 1 },
  strip: { flexGrow: 0 },
  bleed: { marginHorizontal: -pageMargin },
  inset: { paddingHorizontal: pageMargin },
  narrow: { flexShrink: 0, maxWidth: '100%' },
});
