import * as environments from '@/core/config/environments';
import { useStores } from '@/core/stores';

import { useRedraw } from '../screen/useRedraw';

/** The environment whose back ends the application talks to. Only the calling screen is drawn again at once. */
export function useEnv() {
  const { benchStore } = useStores();
  const redraw = useRedraw();
  const { availableEnvTypes, availableURIsTypes, currentEnv, currentEnvType, currentURIsType } = environments;
  return {
    availableEnvTypes,
    availableURIsTypes,
    currentEnv,
    currentEnvType,
    currentURIsType,
    setCurrentEnv(name: string) {
      environments.setCurrentEnv(name);
      benchStore.setCurrentEnv(name);
      redraw();
    },
    setCurrentURIs(name: string) {
      environments.setCurrentURIs(name);
      benchStore.setCurrentURIs(name);
      redraw();
    },
  };
}
