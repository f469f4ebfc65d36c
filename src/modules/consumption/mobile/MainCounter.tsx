import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { useStores } from '@/core/stores';
import { formatBytes } from '@/core/utils/quantities';
import { Divider } from '@/design/app';
import { useFlag } from '@/screenHelpers/config/useFlag';

import { ConsumptionProgress } from '../components/ConsumptionProgress';
import type { MainData } from '../models/mainData';
import { MissingFigures } from '../components/MissingFigures';
import { DestinationsModal } from './DestinationsModal';
import { ContentWithoutTesmir, ContentWithTesmir } from './roamingRows';
import { useDataLinks } from './useDataLinks';

const RoamingRow = observer(function RoamingRow({ roamingConsum, roamingTotalConsum }: MainData) {
  const { isTesmirEnabled } = useFlag('ENABLE_TESMIR');
  const [isOpen, setOpen] = useState(false);
  if (!isTesmirEnabled) return <ContentWithoutTesmir />;
  return (
    <>
      <ContentWithTesmir
        roamingConsum={roamingConsum}
        roamingConsumFormatBytes={formatBytes(roamingConsum, { decimals: 0 })}
        roamingTotalConsumFormatBytes={formatBytes(roamingTotalConsum, { decimals: 1 })}
        handleOpen={() => setOpen(true)}
      />
      <DestinationsModal isOpen={isOpen} onClose={() => setOpen(false)} />
    </>
  );
});

/** The plan's own data. An unlimited plan has a second gauge, for its allowance abroad. */
export const MainCounter = observer(function MainCounter() {
  const { consumptionStore, myLinesStore } = useStores();
  const { manage, reloadAt } = useDataLinks();
  const figures = consumptionStore.contract.mainCounterData;
  if (!figures) return <MissingFigures />;

  const { isMobile, mainIsUnlimited, mainPercent, mainRoamingPercent } = figures;
  const envelope = isMobile && !mainIsUnlimited && myLinesStore.enveloppeDataReconstitue;
  return (
    <>
      <ConsumptionProgress
        title={(isMobile && myLinesStore.calculateReconstructedDataLabel) || figures.mainTitle}
        subtitle={isMobile ? figures.mainSubtitle : undefined}
        percent={mainPercent}
        secondPercent={mainRoamingPercent}
        progressValue={figures.mainProgressValue}
        progressLimit={envelope ? `/ ${envelope}` : figures.mainProgressLimit}
        content={<RoamingRow {...figures} />}
        // Nothing can be added to what has no end.
        {...(!mainIsUnlimited && { ...reloadAt(mainPercent), ...manage })}
      />
      {mainIsUnlimited && figures.hasRoamingCounter && figures.hasRoamingAllowance && (
        <>
          <Divider marginless />
          <ConsumptionProgress
            title={figures.roamingDescription}
            percent={mainRoamingPercent}
            progressValue={formatBytes(figures.roamingConsum, { decimals: 1 })}
            progressLimit={`/ ${formatBytes(figures.roamingTotalConsum, { decimals: 1 })}`}
            {...reloadAt(mainRoamingPercent)}
            {...manage}
          />
        </>
      )}
    </>
  );
});
