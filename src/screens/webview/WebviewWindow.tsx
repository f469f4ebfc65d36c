import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { Animated, KeyboardAvoidingView, StyleSheet, useWindowDimensions } from 'react-native';
import type { View, ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useStores } from '@/core/stores';
import { isAndroid } from '@/core/utils/device';
import { WebviewState } from '@/core/webview/WebviewStore';
import { nativeDriver } from '@/design/helpers/nativeDriver';
import { usePresence } from '@/design/helpers/usePresence';
import { getColorStyle } from '@/design/theme';
import { backButton } from '@/platform/backButton';

import { PageOnView } from './PageOnView';
import { useKeyboardDismiss } from './useKeyboardDismiss';
import { useOwnFocus } from './useOwnFocus';

const slide = { enter: 500, leave: 500, useNativeDriver: nativeDriver };

/** Slides in from the right above every screen, and stays beside them while its page loads. */
export const WebviewWindow = observer(function WebviewWindow() {
  const { webviewStore } = useStores();
  const { isOccupied, webviewState } = webviewStore;
  const isOpen = webviewState === WebviewState.OPEN;
  const { width } = useWindowDimensions();
  const { progress, present } = usePresence(isOpen, slide);
  const { KeyboardHelperJSX, hideKeyboard } = useKeyboardDismiss();
  const view = useRef<View>(null);
  useOwnFocus(view, isOpen);
  const goBack = () => hideKeyboard(webviewStore.goBack);

  useEffect(() => {
    // Whoever presses the key before the page is there doesn't want it any more.
    if (!isOccupied) return undefined;
    return backButton.onPress(() => {
      goBack();
      return true;
    });
    // eslint-disable-next-line react-hooks/exhaustive-deps -- it leads back in the same way at all times
  }, [isOccupied]);

  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [width, 0] });
  return (
    <Animated.View
      ref={view}
      role="dialog"
      aria-modal
      aria-label={webviewStore.params.title}
      aria-hidden={!isOpen}
      pointerEvents={isOpen ? 'auto' : 'none'}
      style={[styles.window, !present && styles.hidden, { transform: [{ translateX }] }]}
    >
      <SafeAreaView style={styles.whole}>
        <KeyboardAvoidingView behavior="height" enabled={isAndroid && isOpen} style={styles.whole}>
          {KeyboardHelperJSX}
          <PageOnView isVisible={present} onBack={goBack} />
        </KeyboardAvoidingView>
      </SafeAreaView>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  whole: { flex: 1 },
  window: { ...StyleSheet.absoluteFill, backgroundColor: getColorStyle('BACKGROUND') },
  // A browser would still lead the keyboard there. Phones have no such style, and need none.
  hidden: { visibility: 'hidden' } as ViewStyle,
});
