import { Children, isValidElement, useState, type ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { isHeld, Places, usePlace, type BarProps } from '../../components/Places';
import { Tab, TabList, type TabProps } from '../../components/Tabs';
import { fill } from '../../helpers/fill';

interface TabsProps extends ViewProps, BarProps {
  /** The tab that is active at first; then the bar follows the presses. */
  activeIndex?: number;
}

export function Tabs({ activeIndex, disabled, inverted, onClick, children, ...rest }: TabsProps) {
  const holding = useState(activeIndex);
  // A bar that has once made room for icons keeps it, so that the page below does not jump.
  const [tall, setTall] = useState(false);
  if (!tall && Children.toArray(children).some(hasIcon)) setTall(true);
  return (
    <View style={[styles.bar, fill(inverted ? 'TERTIARY' : 'WHITE')]} {...rest}>
      <TabList style={[styles.list, tall && styles.tall]}>
        <Places holding={holding} Item={TabsItem} {...{ disabled, inverted, onClick }}>
          {children}
        </Places>
      </TabList>
    </View>
  );
}

Tabs.displayName = 'Tabs';

const hasIcon = (child: ReactNode) => isValidElement<TabsItemProps>(child) && !!child.props.iconName;

interface TabsItemProps extends Omit<TabProps, 'label'> {
  children?: ReactNode;
  /** Wins over the place that the bar holds. */
  active?: boolean;
}

export function TabsItem({ children, active, inverted, onClick, ...rest }: TabsItemProps) {
  const place = usePlace(onClick);
  return (
    <Tab
      label={children}
      active={active ?? isHeld(place)}
      inverted={place.inverted ?? inverted}
      dim={1}
      onClick={place.press}
      style={styles.tab}
      {...rest}
    />
  );
}

TabsItem.displayName = 'TabsItem';

const styles = StyleSheet.create({
  bar: { width: '100%' },
  list: { minHeight: 48, paddingLeft: 24, paddingRight: 8 },
  tall: { minHeight: 64 },
  tab: { height: 'auto', minWidth: 44, padding: 8, paddingHorizontal: 8 },
});
