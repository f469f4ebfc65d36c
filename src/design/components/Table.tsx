import { createContext, isValidElement, use, useState, type ReactNode } from 'react';
import { StyleSheet, View, type GestureResponderEvent, type ViewProps } from 'react-native';

import { textOf, wrapText } from '../helpers/content';
import { getColorStyle } from '../theme';
import { Pressable } from './Pressable';
import { Text } from './Text';

interface TableProps extends ViewProps {
  bordered?: boolean;
}

export function Table({ bordered, style, ...rest }: TableProps) {
  return <View role="table" style={[styles.full, bordered && styles.bordered, style]} {...rest} />;
}

Table.displayName = 'Table';

/** The rows that name the columns. */
export function TableHead({ style, ...rest }: ViewProps) {
  return <View role="rowgroup" style={[styles.full, style]} {...rest} />;
}

TableHead.displayName = 'TableHead';

export function TableBody({ style, ...rest }: ViewProps) {
  return <View role="rowgroup" style={[styles.full, style]} {...rest} />;
}

TableBody.displayName = 'TableBody';

interface TableTrProps extends ViewProps {
  /** A press expands `expanded` under the row. */
  expandable?: boolean;
  expanded?: ReactNode;
  /** A press on a row that does not expand. */
  onClick?: (event: GestureResponderEvent) => void;
}

/** Inside a row that can be pressed, cells are only parts of its label. */
const InControlContext = createContext(false);

export function TableTr({ expandable, expanded, onClick, style, ...rest }: TableTrProps) {
  const [open, setOpen] = useState(false);
  if (!expandable && !onClick) return <View role="row" style={[styles.row, style]} {...rest} />;
  const press = expandable
    ? { onClick: () => setOpen(!open), 'aria-expanded': open }
    : { onClick, role: 'link' as const };
  const text = textOf(expanded);
  const detail = text ? <Text level="FOUR">{text}</Text> : isValidElement(expanded) && expanded;
  // A table holds only rows, and a row only cells: so the control stands in one cell as wide as the row.
  return (
    <View role="row" style={styles.full}>
      <View role="cell" style={styles.full}>
        <Pressable {...press}>
          <InControlContext value>
            <View style={[styles.row, style]} {...rest} />
          </InControlContext>
        </Pressable>
        {expandable && open && !!detail && <View style={styles.detail}>{detail}</View>}
      </View>
    </View>
  );
}

TableTr.displayName = 'TableTr';

export function TableTh({ children, style, ...rest }: ViewProps) {
  return (
    <View
      role={use(InControlContext) ? undefined : 'columnheader'}
      style={[styles.cell, styles.heading, style]}
      {...rest}
    >
      {wrapText(children, (text) => (
        <Text typo="has-text-weight-semibold">{text}</Text>
      ))}
    </View>
  );
}

TableTh.displayName = 'TableTh';

export function TableTd({ children, style, ...rest }: ViewProps) {
  return (
    <View
      role={use(InControlContext) ? undefined : 'cell'}
      style={[styles.cell, styles.datum, style]}
      {...rest}
    >
      {wrapText(children, (text) => (
        <Text>{text}</Text>
      ))}
    </View>
  );
}

TableTd.displayName = 'TableTd';

const line = StyleSheet.hairlineWidth;

const styles = StyleSheet.create({
  full: { width: '100%' },
  bordered: { borderWidth: 1, borderColor: getColorStyle('GREY_LIGHTER') },
  row: { width: '100%', flexDirection: 'row' },
  detail: { width: '100%', padding: 10, backgroundColor: '#F8F8F8' },
  cell: { flex: 1, padding: 10 },
  heading: {
    borderRightWidth: line,
    borderColor: getColorStyle('GREY20'),
    backgroundColor: getColorStyle('GREY10'),
  },
  datum: { borderRightWidth: line, borderBottomWidth: line, borderColor: getColorStyle('GREY10') },
});
