/*
 * Shows the dates of the latest period, then the bought and the rented videos, then other
 * services. PeriodAmounts holds back the first three until the amounts are known. The services
 * stand outside it, so a failed period doesn't hide them.
 */
import { observer } from 'mobx-react-lite';

import { useStores } from '@/core/stores';
import { DATE } from '@/core/utils/datePatterns';
import { formatDate } from '@/core/utils/dateTexts';
import { Divider, Text, TextLevels } from '@/design/app';

import { BoxServices } from './BoxServices';
import { ConsumptionVOD } from './ConsumptionVOD';
import { PeriodAmounts } from './PeriodAmounts';
import { t } from './wording.fr';

const day = (date: string) => formatDate(date, { format: DATE });

/**
 * The texts have a name of their own in each kind, so they are taken out first. The rest must hold
 * the data and price that ConsumptionVOD needs.
 */
const BoughtVOD = observer(function BoughtVOD() {
  const { achatTypeVOD, ...videos } = useStores().listePeriodesConsoFixeStore.boughtVOD;
  return <ConsumptionVOD typeVOD={achatTypeVOD} {...videos} />;
});

const RentVOD = observer(function RentVOD() {
  const { locationTypeVOD, ...videos } = useStores().listePeriodesConsoFixeStore.rentVOD;
  return <ConsumptionVOD typeVOD={locationTypeVOD} {...videos} />;
});

/** The videos that were bought and rented in the latest period. */
export const BoxVOD = observer(function BoxVOD() {
  // Without a period only the line of dates is left out.
  const { boxVod } = useStores().listePeriodesConsoFixeStore;
  return (
    <>
      <PeriodAmounts kind="vod" errorTitle={t('modules.consumption.vodUnavailable')}>
        {boxVod && (
          <Text level={TextLevels.TWO}>
            {t('modules.consumption.fromTo', { from: day(boxVod.startDate), to: day(boxVod.endDate) })}
          </Text>
        )}
        <BoughtVOD />
        <Divider />
        <RentVOD />
      </PeriodAmounts>
      <BoxServices />
    </>
  );
});
