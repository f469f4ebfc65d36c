import { createContext, useContext } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View, type ViewProps } from 'react-native';

import { alignItems, alignSelf, justifyContent, type Alignable } from '../helpers/alignment';
import { GapSize } from '../helpers/spacing';

/** How a row lays out its columns: side by side, over several lines, or as a strip that scrolls. */
interface Arrangement {
  form: 'row' | 'lines' | 'strip';
  gap: number;
}

const ColumnsContext = createContext<Arrangement>({ form: 'row', gap: 0 });

export interface ColumnsProps extends ViewProps {
  /** Where the columns stand from side to side, when they leave room. */
  align?: Alignable;
  verticalAlign?: Alignable;
  /** The space between columns: a member of `GapSize`, or any number of points. */
  gap?: number;
  /** Columns that do not fit start a new line. */
  multiline?: boolean;
  /** The row scrolls sideways; a column is as wide as its share of the window. */
  scrollable?: boolean;
  /** A strip reaches the edges of the screen, through the margin of its block. */
  fullBleed?: boolean;
  fullheight?: boolean;
}

export function Columns(props: ColumnsProps) {
  const { align, verticalAlign, gap = GapSize.TWO, multiline, scrollable, fullBleed, fullheight, ...others } = props;
  const { style, ...rest } = others;
  const form = scrollable ? 'strip' : multiline ? 'lines' : 'row';
  const row = (
    <View
      style={[
        styles.row,
        form === 'lines' ? [styles.lines, { margin: -gap / 2 }] : { gap },
        form === 'strip' ? fullBleed && styles.inset : styles.full,
        fullheight && styles.fullheight,
        alignItems(verticalAlign),
        justifyContent(align),
        style,
      ]}
      {...rest}
    />
  );
  return (
    <ColumnsContext value={{ form, gap }}>
      {scrollable ? (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} style={fullBleed && styles.bleed}>
          {row}
        </ScrollView>
      ) : (
        row
      )}
    </ColumnsContext>
  );
}

Columns.displayName = 'Columns';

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

const share = (size: number | string) => `${(Number(size) / 12) * 100}%` as const;

export function Column({ size = 12, narrow, offset, align, verticalAlign, style, ...rest }: ColumnProps) {
  const { form, gap } = useContext(ColumnsContext);
  return (
    <View
      style={[
        narrow ? styles.narrow : form === 'row' && { flex: Number(size) },
        form === 'lines' && [{ padding: gap / 2 }, !narrow && { width: share(size) }],
        !!offset && { marginLeft: share(offset) },
        alignItems(align),
        alignSelf(verticalAlign),
        style,
      ]}
      {...rest}
    />
  );
}
