import { use } from 'react';

import { useStores } from '@/core/stores';
import { IconName, ToasterContext } from '@/design/app';

/** Runs what leads to a customer's screen. While nobody is signed in there is no such screen, and a toast says so. */
export function useWhenSignedIn() {
  const { authStore } = useStores();
  const { show, hide } = use(ToasterContext);
  return (step: () => void) => {
    if (authStore.isAuthent) return step();
    show({
      title: 'Sign in first',
      description: 'The screen behind this is there for signed-in customers only.',
      iconName: IconName.INFOS_CIRCLE,
      duration: 5000,
      onClick: hide,
    });
  };
}
