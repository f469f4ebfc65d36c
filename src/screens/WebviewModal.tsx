import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ErrorBoundary } from '@/components/errors/ErrorBoundary';
import { FaultView } from '@/components/errors/FaultView';
import { useStores } from '@/core/stores';
import { isIOS } from '@/core/utils/device';
import { WebviewState } from '@/core/webview/WebviewStore';
import { NavigationContainerScreens } from '@/navigation/routeNames';
import { lazyScreen } from '@/navigation/routes';
import { useKeyboardAvoidingView } from '@/screenHelpers/screen/useKeyboardAvoidingView';

const WebviewWindow = lazyScreen(async () => (await import('./webview/WebviewWindow')).WebviewWindow, null);

/** The application's one web view, above every screen. It is built for the first page, and stays. */
export const WebviewModal = observer(function WebviewModal() {
  const { authStore, kaleon, webviewStore } = useStores();
  const { isAuthent } = authStore;
  const [isBuilt, setBuilt] = useState(false);
  if (!isBuilt && webviewStore.params.uri) setBuilt(true);
  useKeyboardAvoidingView(isIOS && webviewStore.webviewState === WebviewState.OPEN);

  // No page outlives the sign-in, or the screens, that it was opened in.
  useEffect(() => webviewStore.reset, [isAuthent, webviewStore]);

  // The next page builds the window anew.
  function giveUp() {
    webviewStore.reset();
    setBuilt(false);
  }

  const drawFault = (retry: () => void) => (
    <View style={StyleSheet.absoluteFill}>
      <FaultView onRetry={retry} onBack={giveUp} />
    </View>
  );

  return (
    isBuilt && (
      <ErrorBoundary onError={(error) => kaleon.traceError(error, 'WebviewModal')} fallback={drawFault}>
        <WebviewWindow />
      </ErrorBoundary>
    )
  );
});

WebviewModal.displayName = NavigationContainerScreens.WEBVIEW_MODAL;
