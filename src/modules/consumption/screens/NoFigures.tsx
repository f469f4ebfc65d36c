import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';

import { Screen } from '@/components/screen/Screen';
import { useStores } from '@/core/stores';
import { isKubo } from '@/core/utils/lineTypes';

import { MissingFigures } from '../components/MissingFigures';
import { useLazyInit } from '../hooks/useLazyInit';
import { t } from '../wording.fr';

/** A link may lead here before the figures had their turn after a sign-in: they are loaded then. */
function useFirstLoad(): void {
  const { authStore, consumptionStore, globalDataStore, kaleon } = useStores();
  const load = useLazyInit({ idPerson: authStore.idPerson });
  useEffect(() => {
    if (!consumptionStore.isAwaited) return;
    load(undefined, globalDataStore.globalData).catch((error: unknown) =>
      kaleon.traceError(error, 'ConsumptionScreen'),
    );
    // eslint-disable-next-line react-hooks/exhaustive-deps -- once is enough
  }, []);
}

/** Nothing is known yet of what the line has used, or that failed. */
export const NoFigures = observer(function NoFigures() {
  const { currentContract } = useStores().lineSelectoreStore;
  useFirstLoad();
  return (
    <Screen header="page" title={t(`modules.consumption.myConsuSub.${isKubo(currentContract)}`)}>
      <MissingFigures />
    </Screen>
  );
});
