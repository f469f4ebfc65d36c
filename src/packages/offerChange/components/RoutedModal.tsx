import type { ReactNode } from 'react';

import { Modal } from '@/design/editions/offerChange';
import { useResolverBack } from '@/packages/kit';

/** What the web customer area shows a modal route in. Closing it goes back. */
export function RoutedModal({ children }: { children?: ReactNode }) {
  const [back] = useResolverBack();
  return (
    <Modal active closeIcon onClose={back}>
      {children}
    </Modal>
  );
}
