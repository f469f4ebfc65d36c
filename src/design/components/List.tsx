import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { wrapText } from '../helpers/content';
import { getColorStyle, type ColorToken } from '../theme';
import { Icon } from './Icon';
import { Text } from './Text';

export function List({ style, ...rest }: ViewProps) {
  return <View role="list" style={[styles.list, style]} {...rest} />;
}

List.displayName = 'List';

interface ListItemProps extends ViewProps {
  /** Takes the place of the bullet. */
  iconName?: string;
  /** The colour of the icon. */
  status?: ColorToken;
  title?: string;
  /** What the item says when it has no children. */
  description?: string;
  children?: ReactNode;
}

export function ListItem({ iconName, status, title, description, children, style, ...rest }: ListItemProps) {
  const titled = !iconName && !!(title || description);
  const content = wrapText(children ?? description, (text) => <Text level="ONE">{text}</Text>);
  return (
    <View
      role="listitem"
      style={[styles.item, titled && styles.titled, !!iconName && styles.iconed, style]}
      {...rest}
    >
      {iconName ? (
        <Icon name={iconName} color={status} style={styles.icon} />
      ) : (
        <View style={styles.bullet} />
      )}
      <View style={styles.content}>
        {titled && title && (
          <Text level="ONE" typo="has-text-weight-semibold">
            {title}
          </Text>
        )}
        {content}
      </View>
    </View>
  );
}

ListItem.displayName = 'ListItem';

const styles = StyleSheet.create({
  list: { width: '100%' },
  item: { flexDirection: 'row', marginBottom: 4 },
  titled: { marginBottom: 12 },
  iconed: { alignItems: 'center' },
  icon: { marginLeft: -4, marginRight: 4 },
  // In the middle of the first line.
  bullet: {
    width: 4,
    height: 4,
    marginTop: 10,
    marginRight: 12,
    borderRadius: 2,
    backgroundColor: getColorStyle('FONT'),
  },
  content: { flex: 1 },
});
