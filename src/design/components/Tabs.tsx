import { Children, createContext, useContext } from 'react';
import { ScrollView, StyleSheet, View, type GestureResponderEvent, type ViewProps } from 'react-native';

import { justifyContent, type Alignable } from '../helpers/alignment';
import { getColorStyle } from '../theme';
import { Pressable, type PressableProps } from './Pressable';
import { Text } from './Text';

interface Bar {
  activeIndex?: number;
  align?: Alignable;
}

const BarContext = createContext<Bar>({});
const IndexContext = createContext(0);

export interface TabsProps extends ViewProps, Bar {
  /** The active tab, unless a tab says so itself. */
  activeIndex?: number;
  /** Where the tabs stand when they leave room. */
  align?: Alignable;
}

export function Tabs({ activeIndex, align, style, ...rest }: TabsProps) {
  return (
    <BarContext value={{ activeIndex, align }}>
      <View style={[styles.bar, style]} {...rest} />
    </BarContext>
  );
}

Tabs.displayName = 'Tabs';

export function TabList({ children, style, ...rest }: ViewProps) {
  const { align } = useContext(BarContext);
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={[styles.content, justifyContent(align)]}
    >
      <View role="tablist" style={[styles.list, style]} {...rest}>
        {Children.toArray(children).map((tab, index) => (
          <IndexContext key={index} value={index}>
            {tab}
          </IndexContext>
        ))}
      </View>
    </ScrollView>
  );
}

TabList.displayName = 'TabList';

export interface TabProps extends Omit<PressableProps, 'children'> {
  label?: string;
  active?: boolean;
  onClick?: (event: GestureResponderEvent) => void;
}

/** The screen decides which tab is active, and what it shows. */
export function Tab({ label, active: own, style, ...rest }: TabProps) {
  const { activeIndex } = useContext(BarContext);
  const index = useContext(IndexContext);
  const active = own ?? index === activeIndex;
  return (
    <Pressable role="tab" aria-selected={active} aria-label={label} style={[styles.tab, style]} {...rest}>
      <Text
        typo={['has-text-centered', active ? 'has-text-weight-semibold' : 'has-text-weight-normal']}
        style={active && styles.activeLabel}
      >
        {label}
      </Text>
      {active && <View style={styles.mark} />}
    </Pressable>
  );
}

Tab.displayName = 'Tab';

const styles = StyleSheet.create({
  bar: { width: '100%' },
  content: { flexGrow: 1 },
  list: { flexDirection: 'row', gap: 8 },
  tab: { height: 48, justifyContent: 'center', paddingHorizontal: 12 },
  activeLabel: { color: getColorStyle('INFO') },
  mark: {
    position: 'absolute',
    right: 0,
    bottom: 4,
    left: 0,
    height: 2,
    borderRadius: 2,
    backgroundColor: getColorStyle('INFO'),
  },
});
