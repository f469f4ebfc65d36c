import { createContext, useContext, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View, type GestureResponderEvent, type ViewProps } from 'react-native';

import { clipped } from '../helpers/clipped';
import { wrapText } from '../helpers/content';
import { useFollowed } from '../helpers/useFollowed';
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
  /** Lines above and below the header. */
  bordered?: boolean;
  /** No room at the sides of header and body. */
  paddingless?: boolean;
  toggle: (event: GestureResponderEvent) => void;
  /** From 0, closed, to 1, open. */
  progress: Animated.Value;
  moving: boolean;
  present: boolean;
  /** What the item was given and doesn't name itself: it is for what is pressed. */
  header: Omit<ViewProps, 'children' | 'style'>;
}

const FoldContext = createContext<Fold | undefined>(undefined);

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
  /** Whether it is open now. With a handler the screen decides; otherwise the item follows presses too. */
  active?: boolean;
  onOpen?: () => void;
  onClose?: () => void;
  disabled?: boolean;
  onClick?: (event: GestureResponderEvent) => void;
  /** The margin between the frame and what it holds. */
  inset?: number;
  bordered?: boolean;
  paddingless?: boolean;
}

type Opening = Pick<AccordionItemProps, 'open' | 'active' | 'onClick' | 'onOpen' | 'onClose'>;

/** Whether an item is open, and what a press on its header does. */
function useOpening({ open: first = false, active, onClick, onOpen, onClose }: Opening) {
  const [start] = useState(first);
  const [held, setHeld] = useFollowed(active ?? start);
  const decided = active !== undefined && !!(onClick || onOpen || onClose);
  const open = decided ? active : held;
  const toggle = (event: GestureResponderEvent) => {
    if (!decided) setHeld(!open);
    onClick?.(event);
    (open ? onClose : onOpen)?.();
  };
  return { open, toggle };
}

export function AccordionItem({
  open: first,
  active,
  onClick,
  onOpen,
  onClose,
  ...props
}: AccordionItemProps) {
  const { id, disabled, bordered, paddingless, inset = 5, style, children, ...header } = props;
  const opening = useOpening({ open: first, active, onClick, onOpen, onClose });
  const [start] = useState(opening.open);
  const presence = usePresence(opening.open, { enter: 250, leave: 200, useNativeDriver: false, start });
  return (
    <FoldContext value={{ id, disabled, bordered, paddingless, header, ...opening, ...presence }}>
      <View style={[styles.item, { paddingHorizontal: inset }, style]}>{children}</View>
    </FoldContext>
  );
}

AccordionItem.displayName = 'AccordionItem';

export function AccordionHeader({ children }: { children?: ReactNode }) {
  const fold = useContext(FoldContext);
  const heading = (
    <View style={styles.heading}>
      {wrapText(children, (text) => (
        <Text level="ONE" typo="has-text-weight-semibold">
          {text}
        </Text>
      ))}
    </View>
  );
  // Content from outside may place it where there is nothing to expand.
  if (!fold) return heading;
  const { id, open, disabled, bordered, paddingless, header, toggle, progress } = fold;
  const rotate = progress.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });
  return (
    <Pressable
      onClick={toggle}
      disabled={disabled}
      testID={id}
      aria-expanded={open}
      style={[
        styles.header,
        bordered && styles.bordered,
        paddingless && styles.paddingless,
        disabled && styles.disabled,
      ]}
      {...header}
    >
      {heading}
      <Animated.View style={{ transform: [{ rotate }] }}>
        <Glyph name={IconName.ARROW_DOWN} size={15} color={getColorStyle(open ? 'INFO' : 'MAIN')} />
      </Animated.View>
    </Pressable>
  );
}

AccordionHeader.displayName = 'AccordionHeader';

/** Expands from under the header. Closed, it holds nothing that could be read or reached. */
export function AccordionBody({ children }: { children?: ReactNode }) {
  const fold = useContext(FoldContext);
  const [height, setHeight] = useState(0);
  const content = wrapText(children, (text) => <Text>{text}</Text>);
  if (!fold) return content;
  const { paddingless, progress, moving, present } = fold;
  if (!present) return null;
  const expanding = { height: progress.interpolate({ inputRange: [0, 1], outputRange: [0, height] }) };
  return (
    <Animated.View style={moving && [clipped, expanding]}>
      <View
        style={[styles.body, paddingless && styles.paddingless]}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      >
        {content}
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
  bordered: { borderTopWidth: 1, borderBottomWidth: 1, borderColor: '#EFEFEF' },
  paddingless: { paddingHorizontal: 0 },
  disabled: { opacity: 0.5 },
  heading: { flex: 1 },
  body: { padding: 10, paddingTop: 4 },
});
