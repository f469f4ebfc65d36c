import { observer } from 'mobx-react-lite';

import { useStores } from '@/core/stores';
import type { Contract } from '@/core/types/contract';

import { mainDataOf } from '../models/mainData';
import { Gauge } from './Gauge';

/** The main gauge of any line, for cards that say themselves which line it is. */
export const ConsumptionProgressView = observer(function ConsumptionProgressView({
  contrat,
}: {
  contrat: Pick<Contract, 'id'>;
}) {
  const figures = mainDataOf(useStores().consumptionStore.getSpeceficContract(contrat.id));
  return (
    <Gauge
      percent={figures.mainPercent}
      secondPercent={figures.mainRoamingPercent}
      progressValue={figures.mainProgressValue}
      progressLimit={figures.mainProgressLimit}
    />
  );
});
