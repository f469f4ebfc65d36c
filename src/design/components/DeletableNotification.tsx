/*
 * Draws a notice as a card and, when it can be removed, lays it over a bin. One animated offset
 * from useSwipeLeft moves the card and scales the bin's icon. Removal is reached by a press on the
 * bin or by the swipe hook's callback, and both end in the same function. The notice does not hide
 * itself: its owner has to drop it from the list.
 */
import type { PropsWithChildren } from 'react';
import { Animated, StyleSheet, View, type GestureResponderEvent } from 'react-native';

import { callable } from '../helpers/callable';
import { useSwipeLeft } from '../helpers/useSwipeLeft';
import { IconName } from '../icons/iconNames';
import { getColorStyle } from '../theme';
import { t } from '../wording.fr';
import { Icon } from './Icon';
import { Pressable } from './Pressable';
import { Text } from './Text';

/**
 * The event is null when a swipe caused the removal, so a handler must not rely on it.
 */
type Remove = (event: GestureResponderEvent | null) => void;

export interface DeletableNotificationProps {
  title?: string;
  /**
   * A missing or empty name gives the bell.
   */
  iconName?: string;
  /**
   * Left undefined it counts as unread, with the tinted card and the dot.
   */
  read?: boolean;
  /** With a function, a swipe to the left uncovers a bin that calls it; a long swipe calls it with null. */
  deletable?: boolean | Remove;
}

/** One entry in a list of notices, read or not. */
export function DeletableNotification({ title, iconName, read, deletable }: DeletableNotificationProps) {
  // Without a function the card is returned bare: no hint line at its right, no swipe and no bin.
  const remove = callable(deletable);
  const card = (
    <View style={[styles.card, !read && styles.unread]}>
      <Icon name={iconName || IconName.BELL} circled color="WHITE" backgroundColor="TERTIARY" />
      <View style={styles.title}>{!!title && <Text level="TWO">{title}</Text>}</View>
      {!read && (
        <View accessible role="img" aria-label={t('design.notification.unread')} style={styles.dot} />
      )}
      {remove && <View style={styles.hint} />}
    </View>
  );
  return remove ? (
    <Swipeable title={title} remove={remove}>
      {card}
    </Swipeable>
  ) : (
    card
  );
}

DeletableNotification.displayName = 'DeletableNotification';

/**
 * Shared by the swipe hook and the bin's style, so that the two keep the same width.
 */
const binWidth = 60;

/**
 * `title` falls back to an empty text because it is put into the bin's spoken label.
 */
function Swipeable({ title = '', remove, children }: PropsWithChildren<{ title?: string; remove: Remove }>) {
  const { offset, setOpen, panHandlers } = useSwipeLeft(binWidth, () => remove(null));
  // At rest the icon has scale 0.9. With the card pulled by the bin's width, -60, it is 0.9 + 0.6
  // × 0.6 = 1.26, and from -100 on it stays at 1.5. The clamp also holds it at 0.9 if the offset
  // goes above 0.
  const scale = offset.interpolate({ inputRange: [-100, 0], outputRange: [1.5, 0.9], extrapolate: 'clamp' });
  return (
    <View style={styles.row}>
      <Animated.View
        testID="swipeable"
        style={[styles.above, { transform: [{ translateX: offset }] }]}
        {...panHandlers}
      >
        {children}
      </Animated.View>
      {/* Who cannot swipe reaches the bin by keyboard or screen reader: the focus uncovers it. */}
      <Pressable
        aria-label={t('design.notification.remove', { title })}
        onClick={remove}
        onFocus={() => setOpen(true)}
        onBlur={() => setOpen(false)}
        style={styles.bin}
      >
        <Animated.View style={{ transform: [{ scale }] }}>
          <Icon name={IconName.TRASH} circled color="WHITE" backgroundColor="ERROR" />
        </Animated.View>
      </Pressable>
    </View>
  );
}

/**
 * The bin comes after the card and is positioned absolutely, so the card needs its `zIndex` to
 * stay on top, and its opaque background to hide the bin at rest. The row's `overflow` cuts off
 * the part of the card that is pulled past the left edge.
 */
const styles = StyleSheet.create({
  card: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 20,
    paddingHorizontal: 17,
    borderRadius: 12,
    backgroundColor: getColorStyle('WHITE'),
  },
  unread: { backgroundColor: '#F2FAFB' },
  title: { flex: 1 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: getColorStyle('ERROR') },
  hint: { width: 2, height: 20, borderRadius: 6, backgroundColor: getColorStyle('GREY20') },
  // A browser would select the title while it is pulled.
  row: { width: '100%', overflow: 'hidden', userSelect: 'none' },
  above: { zIndex: 1 },
  bin: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    width: binWidth,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
