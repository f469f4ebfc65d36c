import once from 'lodash/once';
import { useEffect } from 'react';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import ToastMessage, { type ToastConfig } from 'react-native-toast-message';

import { Toast } from './Toast';
import type { ToasterOptions } from './ToasterContext';

const { top = 0, bottom = 0 } = initialWindowMetrics?.insets ?? {};

const config: ToastConfig = {
  toast: ({ props, isVisible }) => <Toast {...(props as ToasterOptions)} shown={isVisible} />,
};

export interface ToastHostProps {
  toast?: ToasterOptions;
}

/** Shows `toast` for its time, or until there is another one or none. */
export function ToastHost({ toast }: ToastHostProps) {
  useEffect(() => {
    if (!toast) return undefined;
    const offset = toast.offset || 10;
    ToastMessage.show({
      type: 'toast',
      position: toast.position === 'TOP' ? 'top' : 'bottom',
      // The bars of the system lie above the application's edges.
      topOffset: Math.max(offset, top),
      bottomOffset: Math.max(offset, bottom),
      visibilityTime: toast.duration || 5000,
      // Hiding what is hidden already would report it again.
      onHide: once(() => toast.onHide?.()),
      props: toast,
    });
    return () => ToastMessage.hide();
  }, [toast]);
  return <ToastMessage config={config} />;
}
