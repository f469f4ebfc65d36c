import { createContext, useContext, useEffect, useRef, type ReactNode, type RefObject } from 'react';
import {
  Animated,
  KeyboardAvoidingView,
  Modal as NativeModal,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type ModalProps as NativeModalProps,
  type NativeSyntheticEvent,
  type ScrollViewProps,
  type ViewProps,
} from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { CoveredContext } from '../helpers/CoveredContext';
import { nativeDriver } from '../helpers/nativeDriver';
import { openSheets } from '../helpers/openSheets';
import { useFollowed } from '../helpers/useFollowed';
import { usePresence } from '../helpers/usePresence';
import { useSwipeDown } from '../helpers/useSwipeDown';
import { getColorStyle } from '../theme';

export interface ModalSheetProps extends Omit<NativeModalProps, 'visible'> {
  children?: ReactNode;
  active?: boolean;
  /**
   * Someone wants it closed: by its cross, beside it, with the key for going back. It stays until `active`
   * is false; only a swipe down also hides it.
   */
  onClose?: (event: NativeSyntheticEvent<unknown>) => void;
  /** It has gone: the place to open what comes next. */
  onModalHide?: () => void;
  /** Puts it on the lower edge of the screen, as wide as that. */
  bottom?: boolean;
  swipable?: boolean;
  testId?: string;
}

interface Spaced extends ModalSheetProps {
  /** The space above and below its content. */
  padding: [top: number, bottom: number];
}

/** Whether its content is scrolled: a finger that moves down then moves the content. */
const ScrolledContext = createContext<RefObject<boolean>>({ current: false });

/** What dialogs are, whatever an edition draws in them: a white sheet that slides up over the screen. */
export function ModalSheet({ active = false, onClose, onModalHide, swipable = true, ...props }: Spaced) {
  const { children, bottom, padding, testId, ...rest } = props;
  const { height } = useWindowDimensions();
  const insets = useContext(SafeAreaInsetsContext);
  const scrolled = useRef(false);
  const [shown, setShown] = useFollowed(active);
  const pace = { enter: 500, leave: 250, useNativeDriver: nativeDriver };
  const isCovered = useContext(CoveredContext);
  const { progress, moving, present, hold } = usePresence(shown && !isCovered, pace);
  const ask = (event: NativeSyntheticEvent<unknown>) => onClose?.(event);
  const swipe = useSwipeDown(
    progress,
    () => swipable && !scrolled.current,
    (event) => {
      setShown(false);
      ask(event);
    },
  );
  // Covered, it is still open.
  useEnd(present || shown, onModalHide);
  useEffect(() => (present ? openSheets.add() : undefined), [present]);
  if (!present) return null;

  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  const [paddingTop, paddingBottom] = padding;
  return (
    <NativeModal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={ask}
      {...keepsClicks}
      {...rest}
    >
      <Animated.View style={[styles.backdrop, { opacity: progress }]} />
      <View
        style={styles.outside}
        testID="modal-outside"
        onStartShouldSetResponder={yes}
        onResponderRelease={ask}
      />
      <KeyboardAvoidingView behavior="padding" style={styles.aboveKeyboard}>
        <View style={[styles.area, bottom && styles.bottomArea]}>
          <Animated.View
            testID={testId}
            style={[
              styles.sheet,
              { paddingTop, paddingBottom, transform: [{ translateY }] },
              bottom && [styles.bottomSheet, { paddingBottom: paddingBottom + (insets?.bottom ?? 0) }],
            ]}
            {...swipe}
            {...holdWhilePressed(shown && moving, hold)}
          >
            <ScrolledContext value={scrolled}>{children}</ScrolledContext>
          </Animated.View>
        </View>
      </KeyboardAvoidingView>
    </NativeModal>
  );
}

const yes = () => true;

/**
 * A browser drops a press that ends on another element than it began on, so a sheet that is still sliding in waits
 * under the pointer. Android sends no pointer events: there a touch stays with its first view.
 */
function holdWhilePressed(isSlidingIn: boolean, hold: (isHeld: boolean) => void): ViewProps {
  const release = () => hold(false);
  return {
    onPointerDown({ target, nativeEvent }) {
      if (!isSlidingIn) return;
      hold(true);
      // On a busy machine, a step of the slide may be taken already and only be drawn after this.
      (target as unknown as Element).setPointerCapture(nativeEvent.pointerId);
    },
    onPointerUp: release,
    onPointerCancel: release,
    onPointerLeave: release,
  };
}

/** In a browser, a click would go on to whatever holds the dialog, such as a card that can be pressed. */
const keepsClicks: object = { onClick: (event: Event) => event.stopPropagation() };

/** Calls `onEnd` each time `present` has become false. */
function useEnd(present: boolean, onEnd?: () => void) {
  const was = useRef(present);
  useEffect(() => {
    if (was.current && !present) onEnd?.();
    was.current = present;
  }, [present, onEnd]);
}

/** The part of a sheet that scrolls when it is higher than the screen leaves room for. */
export function ModalScroll(props: ScrollViewProps) {
  const scrolled = useContext(ScrolledContext);
  // The sheet outlasts its content, which starts at its top at the next opening.
  useEffect(() => {
    scrolled.current = false;
  }, [scrolled]);
  return (
    <ScrollView
      style={styles.scroll}
      scrollEventThrottle={100}
      onScroll={({ nativeEvent }) => {
        scrolled.current = nativeEvent.contentOffset.y > 0;
      }}
      {...props}
    />
  );
}

const everywhere = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 } as const;

const styles = StyleSheet.create({
  backdrop: { ...everywhere, backgroundColor: 'rgba(20, 38, 52, 0.6)' },
  outside: everywhere,
  // It sets its own lower margin, so the sheet's margins stand inside it.
  aboveKeyboard: { flex: 1, pointerEvents: 'box-none' },
  area: {
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: 20,
    paddingVertical: 50,
    pointerEvents: 'box-none',
  },
  bottomArea: { justifyContent: 'flex-end', paddingHorizontal: 0, paddingBottom: 0 },
  sheet: { flexShrink: 1, borderRadius: 6, overflow: 'hidden', backgroundColor: getColorStyle('BACKGROUND') },
  bottomSheet: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  scroll: { flexGrow: 0, flexShrink: 1 },
});
