import { observer } from 'mobx-react-lite';
import { lazy, Suspense, useEffect, useState } from 'react';

import { useStores } from '@/core/stores';
import { isIOS } from '@/core/utils/device';
import { WebviewState } from '@/core/webview/WebviewStore';
import { NavigationContainerScreens } from '@/navigation/routeNames';
import { useKeyboardAvoidingView } from '@/screenHelpers/screen/useKeyboardAvoidingView';

const WebviewWindow = lazy(async () => ({
  default: (await import('./webview/WebviewWindow')).WebviewWindow,
}));

/** The application's one web view, above every screen. It is built for the first page, and stays. */
export const WebviewModal = observer(function WebviewModal() {
  const { authStore, webviewStore } = useStores();
  const { isAuthent } = authStore;
  const [isBuilt, setBuilt] = useState(false);
  if (!isBuilt && webviewStore.params.uri) setBuilt(true);
  useKeyboardAvoidingView(isIOS && webviewStore.webviewState === WebviewState.OPEN);

  // No page outlives the sign-in, or the screens, that it was opened in.
  useEffect(() => webviewStore.reset, [isAuthent, webviewStore]);

  return (
    isBuilt && (
      <Suspense fallback={null}>
        <WebviewWindow />
      </Suspense>
    )
  );
});

WebviewModal.displayName = NavigationContainerScreens.WEBVIEW_MODAL;
