import type { ReactNode } from 'react';
import { StyleSheet, View, type GestureResponderEvent, type ViewProps } from 'react-native';

import { wrapText } from '../helpers/content';
import { followLink } from '../helpers/followLink';
import { slopFor } from '../helpers/touch';
import { IconName } from '../icons/iconNames';
import { getColorStyle } from '../theme';
import { Counter } from './Counter';
import { Icon } from './Icon';
import { Pressable, type PressableProps } from './Pressable';
import { Text } from './Text';
import { Title } from './Title';

interface MenuProps extends ViewProps {
  shadowLess?: boolean;
}

export function Menu({ shadowLess, style, ...rest }: MenuProps) {
  return <View style={[styles.menu, !shadowLess && styles.shadow, style]} {...rest} />;
}

Menu.displayName = 'Menu';

interface MenuItemProps extends Omit<PressableProps, 'children'> {
  /** The label, or any other content. */
  children?: ReactNode;
  /** Marks the entry whose page is shown. */
  active?: boolean;
  arrow?: boolean;
  /** A count below the label. */
  badge?: string | number;
  /** Stands above the label. */
  icon?: string;
  testId?: string;
  onClick?: (event: GestureResponderEvent) => void;
}

export function MenuItem({ children, active, arrow, badge, icon, testId, onClick, ...rest }: MenuItemProps) {
  const look = [styles.item, active && styles.active];
  const content = (
    <>
      {!!icon && <Icon name={icon} size="smaller" />}
      <View style={styles.row}>
        <View style={styles.content}>
          {wrapText(children, (text) => (
            <Text typo={active ? 'has-text-secondary' : undefined}>{text}</Text>
          ))}
        </View>
        {arrow && <Icon name={IconName.ARROW_RIGHT} />}
      </View>
      {!!badge && <Counter content={badge} />}
    </>
  );
  if (!onClick) {
    return (
      <View style={look} {...rest} testID={testId}>
        {content}
      </View>
    );
  }
  return (
    <Pressable role="link" onClick={onClick} aria-current={active} testID={testId} style={look} {...rest}>
      {content}
    </Pressable>
  );
}

MenuItem.displayName = 'MenuItem';

interface MenuLinkProps extends Omit<PressableProps, 'children'> {
  children?: ReactNode;
  arrow?: boolean;
  /** An address that a press opens. */
  to?: string;
}

/** A title that leads to a page. */
export function MenuLink({ children, arrow, to, onClick, ...rest }: MenuLinkProps) {
  return (
    <Pressable
      role="link"
      onClick={followLink(to, onClick ?? undefined)}
      slop={slopFor(28)}
      style={styles.row}
      {...rest}
    >
      <Title level="THREE" style={styles.label}>
        {children}
      </Title>
      {arrow && <Icon name={IconName.ARROW_RIGHT} color="GREY" />}
    </Pressable>
  );
}

MenuLink.displayName = 'MenuLink';

const styles = StyleSheet.create({
  menu: { width: '100%', backgroundColor: getColorStyle('WHITE') },
  shadow: {
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 6,
    boxShadow: '0 1px 6px rgba(37, 70, 95, 0.16)',
  },
  item: {
    width: '100%',
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderBottomColor: '#fbfbfb',
    backgroundColor: getColorStyle('WHITE'),
  },
  active: {
    paddingLeft: 8,
    borderLeftWidth: 4,
    borderLeftColor: getColorStyle('SECONDARY'),
    backgroundColor: getColorStyle('GREY_LIGHT'),
  },
  row: {
    width: '100%',
    minHeight: 28,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
  },
  label: { flexShrink: 1 },
  content: { flex: 1 },
});
