import { Children, createContext, useContext, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type GestureResponderEvent, type ViewProps } from 'react-native';

import { justifyContent, type Alignable } from '../helpers/alignment';
import { textOf, wrapText } from '../helpers/content';
import { fill } from '../helpers/fill';
import { getColorStyle, type ColorToken } from '../theme';
import { Icon } from './Icon';
import { Pressable, type PressableProps } from './Pressable';
import { Text } from './Text';

interface Bar {
  activeIndex?: number;
  align?: Alignable;
}

const BarContext = createContext<Bar>({});
const IndexContext = createContext(0);

interface TabsProps extends ViewProps, Bar {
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
  /** A text, or any content. */
  label?: ReactNode;
  /** Stands above the label. */
  iconName?: string;
  active?: boolean;
  /** It stands on a dark background. */
  inverted?: boolean;
  onClick?: (event: GestureResponderEvent) => void;
}

/** The screen decides which tab is active, and what it shows. */
export function Tab({ label, iconName, active: own, inverted, style, ...rest }: TabProps) {
  const { activeIndex } = useContext(BarContext);
  const index = useContext(IndexContext);
  const active = own ?? index === activeIndex;
  const [pressed, setPressed] = useState(false);
  const color = colorOf(active || pressed, inverted, rest.disabled);
  return (
    <Pressable
      role="tab"
      aria-selected={active}
      aria-label={textOf(label)}
      onPressIn={() => setPressed(true)}
      onPressOut={() => setPressed(false)}
      style={[styles.tab, style]}
      {...rest}
    >
      {!!iconName && <Icon name={iconName} size="small" color={color} />}
      {wrapText(label, (text) => (
        <Text
          typo={['has-text-centered', active ? 'has-text-weight-semibold' : 'has-text-weight-normal']}
          style={{ color: getColorStyle(color) }}
        >
          {text}
        </Text>
      ))}
      {active && !rest.disabled && <View style={[styles.mark, fill(color)]} />}
    </Pressable>
  );
}

Tab.displayName = 'Tab';

function colorOf(lit: boolean, inverted?: boolean, disabled?: boolean | null): ColorToken {
  if (inverted) return disabled ? 'GREY_LIGHT' : 'WHITE';
  if (disabled) return 'GREY';
  return lit ? 'INFO' : 'FONT';
}

const styles = StyleSheet.create({
  bar: { width: '100%' },
  content: { flexGrow: 1 },
  list: { flexDirection: 'row', gap: 8 },
  tab: { height: 48, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 12 },
  mark: {
    position: 'absolute',
    right: 0,
    bottom: 4,
    left: 0,
    height: 2,
    borderRadius: 2,
  },
});
