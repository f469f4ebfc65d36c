import { createContext, useContext, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View, type GestureResponderEvent, type ViewProps } from 'react-native';

import { wrapText } from '../helpers/content';
import { usePresence } from '../helpers/usePresence';
import { IconName } from '../icons/iconNames';
import { getColorStyle } from '../theme';
import { Glyph } from './Glyph';
import { Pressable } from './Pressable';
import { Text } from './Text';

/** What an item tells its header and its body, wherever they stand inside it. */
interface Fold {
  id?: string;
  open: boolean;
  disabled?: boolean;
  toggle: (event: GestureResponderEvent) => void;
  /** From 0, closed, to 1, open. */
  progress: Animated.Value;
  moving: boolean;
  present: boolean;
}

const FoldContext = createContext<Fold | undefined>(undefined);

function useFold(): Fold {
  const fold = useContext(FoldContext);
  if (!fold) throw new Error('AccordionHeader and AccordionBody belong in an AccordionItem');
  return fold;
}

export interface AccordionProps extends ViewProps {
  id?: string;
}

export function Accordion({ id, style, ...rest }: AccordionProps) {
  return <View testID={id} nativeID={id} style={[styles.accordion, style]} {...rest} />;
}

Accordion.displayName = 'Accordion';

export interface AccordionItemProps extends ViewProps {
  /** The test id of its header. */
  id?: string;
  /** Whether it is open at first; then it follows the presses. */
  open?: boolean;
  disabled?: boolean;
  onClick?: (event: GestureResponderEvent) => void;
  /** The margin between the frame and what it holds. */
  inset?: number;
}

export function AccordionItem({ open: first = false, inset = 5, ...props }: AccordionItemProps) {
  const { id, disabled, onClick, style, ...rest } = props;
  const [open, setOpen] = useState(first);
  const presence = usePresence(open, { enter: 250, leave: 200, useNativeDriver: false, start: first });
  const toggle = (event: GestureResponderEvent) => {
    setOpen(!open);
    onClick?.(event);
  };
  return (
    <FoldContext value={{ id, open, disabled, toggle, ...presence }}>
      <View style={[styles.item, { paddingHorizontal: inset }, style]} {...rest} />
    </FoldContext>
  );
}

AccordionItem.displayName = 'AccordionItem';

export function AccordionHeader({ children }: { children?: ReactNode }) {
  const { id, open, disabled, toggle, progress } = useFold();
  const rotate = progress.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });
  return (
    <Pressable
      onClick={toggle}
      disabled={disabled}
      testID={id}
      aria-expanded={open}
      style={[styles.header, disabled && styles.disabled]}
    >
      <View style={styles.heading}>
        {wrapText(children, (text) => (
          <Text level="ONE" typo="has-text-weight-semibold">
            {text}
          </Text>
        ))}
      </View>
      <Animated.View style={{ transform: [{ rotate }] }}>
        <Glyph name={IconName.ARROW_DOWN} size={15} color={getColorStyle(open ? 'INFO' : 'MAIN')} />
      </Animated.View>
    </Pressable>
  );
}

AccordionHeader.displayName = 'AccordionHeader';

/** Unfolds from under the header. Closed, it holds nothing that could be read or reached. */
export function AccordionBody({ children }: { children?: ReactNode }) {
  const { progress, moving, present } = useFold();
  const [height, setHeight] = useState(0);
  if (!present) return null;
  const unfolding = { height: progress.interpolate({ inputRange: [0, 1], outputRange: [0, height] }) };
  return (
    <Animated.View style={moving && [styles.clipped, unfolding]}>
      <View style={styles.body} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        {wrapText(children, (text) => (
          <Text>{text}</Text>
        ))}
      </View>
    </Animated.View>
  );
}

AccordionBody.displayName = 'AccordionBody';

const styles = StyleSheet.create({
  accordion: { width: '100%', gap: 8 },
  item: {
    width: '100%',
    borderWidth: 1,
    borderRadius: 6,
    borderColor: getColorStyle('GREY30'),
    backgroundColor: getColorStyle('BACKGROUND'),
  },
  header: {
    width: '100%',
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 10,
    paddingHorizontal: 10,
  },
  disabled: { opacity: 0.5 },
  heading: { flex: 1 },
  clipped: { overflow: 'hidden' },
  body: { padding: 10, paddingTop: 4 },
});
