import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { useStores } from '@/core/stores';
import { ActionClic } from '@/core/tags/enums';
import { Box, BoxContent, SegmentControl, SegmentControlItem } from '@/design/app';
import { GigaDonWidget } from '@/modules/gigaDon';

import { stack } from '../components/stack';
import { useConsumptionClick } from '../hooks/tags';
import { t } from '../wording.fr';
import { DataConsumption } from './DataConsumption';
import { PackageOverrunSection } from './PackageOverrunSection';
import { VoiceConsumption } from './VoiceConsumption';

const views = [
  { label: 'mobileInternet', click: 'Details_Internet_mobile', Counters: DataConsumption },
  { label: 'call', click: 'Details_appels', Counters: VoiceConsumption },
] as const;

function Counters({ hasCalls }: { hasCalls: boolean }) {
  const [chosen, setChosen] = useState<(typeof views)[number]>(views[0]);
  const sendClick = useConsumptionClick();

  function choose(view: typeof chosen) {
    setChosen(view);
    sendClick(ActionClic.AFFICHAGE, view.click);
  }

  return (
    <Box>
      <BoxContent style={stack.apart}>
        {hasCalls && (
          <SegmentControl activeIndex={0} marginless>
            {views.map((view) => (
              <SegmentControlItem key={view.label} onClick={() => choose(view)}>
                {t(`modules.consumption.${view.label}`)}
              </SegmentControlItem>
            ))}
          </SegmentControl>
        )}
        <chosen.Counters />
        <GigaDonWidget />
      </BoxContent>
    </Box>
  );
}

/** The consumption of a phone, a data key, or a box on the mobile network. */
export const MobileConsumption = observer(function MobileConsumption() {
  const line = useStores().consumptionStore.contract.mobileConsumption;
  if (!line) return null;
  const hasCalls = line.isMobile && !line.is4Gor5GKey;
  return (
    <>
      <PackageOverrunSection />
      <Counters key={`${line.id}${hasCalls}`} hasCalls={hasCalls} />
    </>
  );
});
