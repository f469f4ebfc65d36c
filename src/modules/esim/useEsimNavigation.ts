import { useStores } from '@/core/stores';
import { navigate } from '@/navigation/navigate';
import { useFlag } from '@/screenHelpers/config/useFlag';

import { esimStatusPublished } from './enums';
import { canInstallInApplication } from './rules';
import { useEsim } from './useEsim';

/**
 * Returns the function that leads to the installation of an eSIM: of the line that is the current one at the press, so
 * that its caller need not follow that line. `parentScreen` is the route to return to afterwards.
 */
export function useEsimNavigation(): (parentScreen: string) => void {
  const { myLinesStore } = useStores();
  const { isEsimV2Enabled } = useFlag('ENABLE_ESIM_V2');
  const { goToEsimWebview } = useEsim();
  return (parentScreen) => {
    const isActive = myLinesStore.currentSimListItem?.etatPlateforme === esimStatusPublished.ACTIF;
    if (isEsimV2Enabled && !isActive && canInstallInApplication())
      navigate('EsimInstallScreen', { parentScreen });
    else void goToEsimWebview();
  };
}
