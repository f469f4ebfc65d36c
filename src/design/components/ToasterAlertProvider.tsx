import { useMemo, useState, type ComponentType, type ReactNode } from 'react';

import type { ToastHostProps } from './ToastHost';
import { ToasterContext, type Toaster, type ToasterOptions, type ToastLook } from './ToasterContext';

export function ToasterAlertProvider({ children, look }: { children?: ReactNode; look?: ToastLook }) {
  const [toast, setToast] = useState<ToasterOptions>();
  const [Host, setHost] = useState<ComponentType<ToastHostProps>>();
  const toaster = useMemo<Toaster>(
    () => ({
      show(options) {
        // The same options may be shown twice.
        setToast({ ...options });
        // It arrives with the first toast: nothing before the first screen needs it.
        void import('./ToastHost').then(({ ToastHost }) => setHost(() => ToastHost));
      },
      hide: () => setToast(undefined),
    }),
    [],
  );
  return (
    <ToasterContext value={toaster}>
      {children}
      {Host && <Host toast={toast} look={look} />}
    </ToasterContext>
  );
}

ToasterAlertProvider.displayName = 'ToasterAlertProvider';
