import { createContext, useContext, useEffect, useRef, type ReactNode, type RefObject } from 'react';
import {
  Animated,
  KeyboardAvoidingView,
  Modal as NativeModal,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewProps,
} from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { wrapText } from '../helpers/content';
import { nativeDriver } from '../helpers/nativeDriver';
import { useFollowed } from '../helpers/useFollowed';
import { usePresence } from '../helpers/usePresence';
import { useSwipeDown } from '../helpers/useSwipeDown';
import { IconName } from '../icons/iconNames';
import { getColorStyle } from '../theme';
import { t } from '../wording.fr';
import { AutoLayout } from './AutoLayout';
import { Icon } from './Icon';
import { Text } from './Text';
import { Title } from './Title';

export interface ModalProps {
  children?: ReactNode;
  active?: boolean;
  title?: string;
  /**
   * Someone wants it closed: by its cross, beside it, with the key for going back. It stays until `active`
   * is false; only a swipe down also hides it.
   */
  onClose?: () => void;
  /** It has gone: the place to open what comes next. */
  onModalHide?: () => void;
  hideCloseButton?: boolean;
  /** Either of the two puts it on the lower edge of the screen, as wide as that. */
  panel?: boolean;
  bottom?: boolean;
  swipable?: boolean;
  testId?: string;
}

/** Whether its body is scrolled: a finger that moves down then moves the body. */
const ScrolledContext = createContext<RefObject<boolean>>({ current: false });

export function Modal({ active = false, onClose, onModalHide, swipable = true, ...props }: ModalProps) {
  const { children, title, hideCloseButton, panel, bottom = panel, testId } = props;
  const { height } = useWindowDimensions();
  const insets = useContext(SafeAreaInsetsContext);
  const scrolled = useRef(false);
  const [shown, setShown] = useFollowed(active);
  const pace = { enter: 500, leave: 250, useNativeDriver: nativeDriver };
  const { progress, present } = usePresence(shown, pace);
  const swipe = useSwipeDown(
    progress,
    () => swipable && !scrolled.current,
    () => {
      setShown(false);
      onClose?.();
    },
  );
  useEnd(present, onModalHide);
  if (!present) return null;

  const ask = () => onClose?.();
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  return (
    <NativeModal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={ask}
      aria-label={title}
      {...keepsClicks}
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
              bottom && [styles.bottomSheet, { paddingBottom: 16 + (insets?.bottom ?? 0) }],
              { transform: [{ translateY }] },
            ]}
            {...swipe}
          >
            <Header title={title} onClose={hideCloseButton ? undefined : ask} />
            <ScrolledContext value={scrolled}>{children}</ScrolledContext>
          </Animated.View>
        </View>
      </KeyboardAvoidingView>
    </NativeModal>
  );
}

Modal.displayName = 'Modal';

const yes = () => true;

/** In a browser, a click would go on to whatever holds the dialog, such as a card that can be pressed. */
const keepsClicks: object = { onClick: (event: Event) => event.stopPropagation() };

function Header({ title, onClose }: Pick<ModalProps, 'title' | 'onClose'>) {
  return (
    <View style={styles.header}>
      {!!title && (
        <Title level="THREE" style={styles.title}>
          {title}
        </Title>
      )}
      {onClose && (
        <Icon
          name={IconName.TIMES}
          onClick={onClose}
          accessibilityLabel={t('design.close')}
          testId="modal-close"
        />
      )}
    </View>
  );
}

/** Calls `onEnd` each time `present` has become false. */
function useEnd(present: boolean, onEnd?: () => void) {
  const was = useRef(present);
  useEffect(() => {
    if (was.current && !present) onEnd?.();
    was.current = present;
  }, [present, onEnd]);
}

/** The content of a dialog. It scrolls when it is higher than the screen leaves room for. */
export function ModalBody({ children, style, ...rest }: ViewProps) {
  const scrolled = useContext(ScrolledContext);
  return (
    <ScrollView
      style={styles.body}
      scrollEventThrottle={100}
      onScroll={({ nativeEvent }) => {
        scrolled.current = nativeEvent.contentOffset.y > 0;
      }}
    >
      <View style={[styles.content, style]} {...rest}>
        {wrapText(children, (text) => (
          <Text>{text}</Text>
        ))}
      </View>
    </ScrollView>
  );
}

ModalBody.displayName = 'ModalBody';

/** The buttons of a dialog, below its content and always in sight. */
export function ModalFooter({ children, style, ...rest }: ViewProps) {
  return (
    <View style={[styles.footer, style]} {...rest}>
      <AutoLayout>{children}</AutoLayout>
    </View>
  );
}

ModalFooter.displayName = 'ModalFooter';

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
  sheet: {
    flexShrink: 1,
    paddingVertical: 16,
    borderRadius: 6,
    overflow: 'hidden',
    backgroundColor: getColorStyle('BACKGROUND'),
  },
  bottomSheet: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  header: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: 16,
    paddingHorizontal: 24,
    paddingBottom: 8,
  },
  title: { flex: 1 },
  body: { flexGrow: 0, flexShrink: 1 },
  content: { paddingHorizontal: 24, paddingVertical: 8 },
  footer: { paddingHorizontal: 24, paddingTop: 16, paddingBottom: 8 },
});
