/*
 * Feeds the current line's main data counter into the cockpit's version of ConsumptionProgress.
 * The store has already worked out the percentage and the texts of the gauge, so little more than
 * the date is formatted here.
 */
import { observer } from 'mobx-react-lite';

import { useStores } from '@/core/stores';
import { formatDateToDayMonth } from '@/core/utils/dateTexts';

import { MissingFigures } from '../components/MissingFigures';
import { ConsumptionProgress } from './ConsumptionProgress';
import { t } from './wording.fr';

/** The data of the current line, for its cockpit. */
export const MainConsumptionCounter = observer(function MainConsumptionCounter() {
  const { data, mainCounterData } = useStores().consumptionStore.contract;
  // Returning here first makes it certain that the date and figures below exist. The contract data
  // may still be absent: the charge outside the plan is then undefined and its block is left out,
  // whereas a charge of 0 is shown.
  if (!mainCounterData) return <MissingFigures />;
  const date = formatDateToDayMonth(mainCounterData.date);
  return (
    <ConsumptionProgress
      isMainCounter
      subtitle={t('modules.myLinesNew.boostData.consommation.mainCounter.startDate', { date })}
      outOfPackage={data?.suiviConsoMobile?.horsForfait?.montantTotalHorsForfaitTTC}
      percent={mainCounterData.mainProgressPercent}
      progressValue={mainCounterData.mainProgressValue}
      progressLimit={mainCounterData.mainProgressLimit}
    />
  );
});
