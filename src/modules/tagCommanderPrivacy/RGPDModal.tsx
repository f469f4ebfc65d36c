import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { useStores } from '@/core/stores';
import { whenIdle } from '@/core/utils/whenIdle';
import { lazyScreen } from '@/navigation/routes';

const ConsentWindow = lazyScreen(async () => {
  await whenIdle();
  return (await import('./ConsentWindow')).ConsentWindow;
}, null);

/**
 * Asks a new customer for their consent, over the first screen. What that takes is loaded when there is something to
 * ask, and never before the screen below is drawn.
 */
export const RGPDModal = observer(function RGPDModal() {
  const { appFlowStore, tagCoPrivacyStore } = useStores();
  const isNeeded = appFlowStore.splashHidden && tagCoPrivacyStore.needToDisplayRgpdModal;
  const [wasNeeded, setNeeded] = useState(isNeeded);
  if (isNeeded && !wasNeeded) setNeeded(true);
  return wasNeeded ? <ConsentWindow /> : null;
});
