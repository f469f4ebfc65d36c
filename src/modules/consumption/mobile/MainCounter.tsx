import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { useStores } from '@/core/stores';
import { formatBytes } from '@/core/utils/quantities';
import { Divider } from '@/design/app';
import { useFlag } from '@/screenHelpers/config/useFlag';

import { ConsumptionProgress } from '../components/ConsumptionProgress';
import { MissingFigures } from '../components/MissingFigures';
import { limitText, shareOf } from '../models/allowance';
import type { MainData } from '../models/mainData';
import { DestinationsModal } from './DestinationsModal';
import { ContentWithoutTesmir, ContentWithTesmir } from './roamingRows';
import { useDataLinks } from './useDataLinks';

const formatTotal = (bytes: number) => formatBytes(bytes, { decimals: 1 });

const RoamingRow = observer(function RoamingRow({ roamingConsum, roamingTotalConsum }: MainData) {
  const { isTesmirEnabled } = useFlag('ENABLE_TESMIR');
  const [isOpen, setOpen] = useState(false);
  if (!isTesmirEnabled) return <ContentWithoutTesmir />;
  return (
    <>
      <ContentWithTesmir
        roamingConsum={roamingConsum}
        roamingConsumFormatBytes={formatBytes(roamingConsum, { decimals: 0 })}
        roamingTotalConsumFormatBytes={limitText(roamingTotalConsum, formatTotal)}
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

  const { isMobile, mainIsUnlimited, mainPercent, roamingConsum, roamingTotalConsum } = figures;
  const roamingPercent = shareOf(roamingConsum, roamingTotalConsum);
  const envelope = isMobile && !mainIsUnlimited && myLinesStore.enveloppeDataReconstitue;
  return (
    <>
      <ConsumptionProgress
        title={(isMobile && myLinesStore.calculateReconstructedDataLabel) || figures.mainTitle}
        subtitle={isMobile ? figures.mainSubtitle : undefined}
        percent={mainPercent}
        secondPercent={figures.mainRoamingPercent}
        progressValue={figures.mainProgressValue}
        progressLimit={envelope ? `/ ${envelope}` : figures.mainProgressLimit}
        content={<RoamingRow {...figures} />}
        {...reloadAt(mainPercent)}
        {...(!mainIsUnlimited && manage)}
      />
      {mainIsUnlimited && figures.hasRoamingCounter && figures.hasRoamingAllowance && (
        <>
          <Divider marginless />
          <ConsumptionProgress
            title={figures.roamingDescription}
            percent={roamingPercent}
            progressValue={formatBytes(roamingConsum, { decimals: 1 })}
            progressLimit={`/ ${limitText(roamingTotalConsum, formatTotal)}`}
            {...reloadAt(roamingPercent)}
            {...manage}
          />
        </>
      )}
    </>
  );
});
