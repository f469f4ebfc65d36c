import { DefaultTheme } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { KeyboardAvoidingView, StatusBar, StyleSheet } from 'react-native';

import { StatusBarHero } from '@/components/headers/StatusBarHero';
import { useStores } from '@/core/stores';
import { getColorStyle } from '@/design/theme';
import { Container } from '@/navigation/Container';
import { navigationRef } from '@/navigation/navigate';
import { RoutesContext } from '@/navigation/RoutesContext';
import type { Routes } from '@/navigation/RoutesContext';
import { useScreenTracking } from '@/navigation/useScreenTracking';
import { SplashScreen } from '@/screens/SplashScreen';
import { WebviewModal } from '@/screens/WebviewModal';

import { RootNavigator } from './RootNavigator';
import { SafeArea } from './SafeArea';
import { StartBoundary } from './StartBoundary';
import { useSignedInCode } from './useSignedInCode';

/** What a screen stands on until it is drawn. */
const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: getColorStyle('NEUTRAL_FADE') },
};

/** The top of the screens: the forced update alone, or the application under its splash. */
export const NavigationContainer = observer(function NavigationContainer({ routes }: { routes: Routes }) {
  const { needToUpdateApp } = useStores().distantConfigStore;
  const { UpdateScreen } = routes;
  return (
    <RoutesContext value={routes}>
      <Container
        ref={navigationRef}
        navigationInChildEnabled
        theme={theme}
        // A name that no navigator knows changes nothing.
        onUnhandledAction={() => {}}
        {...useScreenTracking()}
      >
        <SafeArea>
          {needToUpdateApp ? (
            <>
              <StatusBarHero />
              <StartBoundary>
                <UpdateScreen />
              </StartBoundary>
            </>
          ) : (
            <Application />
          )}
          <WebviewModal />
        </SafeArea>
      </Container>
    </RoutesContext>
  );
});

NavigationContainer.displayName = 'NavigationContainerAuthent';

const Application = observer(function Application() {
  const { appFlowStore, configStore, webviewStore } = useStores();
  useSignedInCode();
  return (
    <>
      <StatusBar translucent backgroundColor="transparent" barStyle="dark-content" />
      {/* Edge to edge, Android doesn't shrink the window for the keyboard. This view starts at the window's top,
          so it needs no offset, and every screen in it ends above the keyboard. */}
      <KeyboardAvoidingView
        behavior="padding"
        testID="aboveKeyboard"
        enabled={configStore.enableKeyboardAvoidingView}
        // What a web page covers is not read aloud.
        importantForAccessibility={webviewStore.isClosed ? 'auto' : 'no-hide-descendants'}
        style={styles.whole}
      >
        {appFlowStore.splashHidden && (
          <StartBoundary>
            <RootNavigator />
          </StartBoundary>
        )}
      </KeyboardAvoidingView>
      <SplashScreen />
    </>
  );
});

const styles = StyleSheet.create({ whole: { flex: 1 } });
