import once from 'lodash/once';
import { useEffect, useRef, type ComponentType, type Ref } from 'react';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import ToastMessage, { type ToastConfig, type ToastProps as HostProps } from 'react-native-toast-message';

import { openSheets } from '../helpers/openSheets';
import { Toast } from './Toast';
import type { ToasterOptions, ToastLook } from './ToasterContext';

const { top = 0, bottom = 0 } = initialWindowMetrics?.insets ?? {};

const config: ToastConfig = {
  toast: ({ props, isVisible }) => <Toast {...(props as ToasterOptions)} shown={isVisible} />,
};

type Handle = Pick<typeof ToastMessage, 'show' | 'hide'>;

/**
 * The library's own `show` and `hide` speak to the host that was mounted last. A package's provider stands
 * inside the application's, perhaps on a screen that is covered: each one keeps a handle on its own host.
 */
const Host = ToastMessage as ComponentType<HostProps & { ref: Ref<Handle> }>;

export interface ToastHostProps {
  toast?: ToasterOptions;
  look?: ToastLook;
}

/** Calls `show` at once, or when the last dialog has gone: nobody sees a toast below one. */
function whenInSight(show: () => void): () => void {
  if (!openSheets.areAny()) show();
  else {
    const end = openSheets.onChange(() => {
      if (openSheets.areAny()) return;
      end();
      show();
    });
    return end;
  }
  return () => {};
}

/** Shows `toast` for its time, or until there is another one or none. */
export function ToastHost({ toast, look }: ToastHostProps) {
  const host = useRef<Handle>(null);
  useEffect(() => {
    if (!toast) return undefined;
    const stopWaiting = whenInSight(() =>
      host.current?.show({
        type: 'toast',
        position: toast.position === 'BOTTOM' ? 'bottom' : 'top',
        // The bars of the system lie above the application's edges.
        topOffset: Math.max(toast.offset || 50, top),
        bottomOffset: Math.max(toast.offset || 10, bottom),
        visibilityTime: toast.duration || 5000,
        // Hiding what is hidden already would report it again.
        onHide: once(() => toast.onHide?.()),
        props: { ...toast, look },
      }),
    );
    const hide = () => host.current?.hide();
    return () => {
      stopWaiting();
      hide();
    };
  }, [toast, look]);
  return <Host ref={host} config={config} />;
}
