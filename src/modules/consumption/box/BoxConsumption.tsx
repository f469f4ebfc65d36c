import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';

import { useProvidedGraphClient } from '@/core/gateway/GraphClientProvider';
import { useStores } from '@/core/stores';
import { Box, BoxContent, SegmentControl, SegmentControlItem, View } from '@/design/app';

import { FixImpactCarbon } from '../carbon/FixImpactCarbon';
import { stack } from '../components/stack';
import { dataType } from '../enums';
import { BoxData } from './BoxData';
import { BoxVOD } from './BoxVOD';
import { BoxVOIP } from './BoxVOIP';
import { t } from './wording.fr';

const dataTab = { label: 'modules.consumption.fixData', Content: BoxData };
const videoTab = { label: 'modules.consumption.VOD', Content: BoxVOD };
const callsTab = { label: 'modules.consumption.call', Content: BoxVOIP };

const Tabs = observer(function Tabs({ opensOnVideos }: { opensOnVideos: boolean }) {
  const hasData = !!useStores().consumptionStore.impactCarbon?.fixImpactCarbonConsumption;
  const tabs = hasData ? [dataTab, videoTab, callsTab] : [videoTab, callsTab];
  const [chosen, choose] = useState(hasData && !opensOnVideos ? dataTab : videoTab);
  const shown = tabs.includes(chosen) ? chosen : videoTab;
  return (
    <>
      {/* The control holds a place, and places shift when the first tab comes or goes. */}
      <SegmentControl key={tabs.length} activeIndex={tabs.indexOf(shown)} marginless>
        {tabs.map((tab) => (
          <SegmentControlItem key={tab.label} onClick={() => choose(tab)}>
            {t(tab.label)}
          </SegmentControlItem>
        ))}
      </SegmentControl>
      <Box>
        <BoxContent style={stack.apart}>
          <shown.Content />
        </BoxContent>
      </Box>
    </>
  );
});

/** What the current line has used when it is a plain box: data, videos and calls, and their footprint. */
export const BoxConsumption = observer(function BoxConsumption({ source }: { source?: string }) {
  const { consumptionStore, listePeriodesConsoFixeStore } = useStores();
  const client = useProvidedGraphClient();
  const { currentContract } = consumptionStore;

  // Also after each load, so that a pull asks again for what has failed.
  useEffect(() => {
    void listePeriodesConsoFixeStore.fetchListePeriodesConsoFixe(client);
  }, [client, currentContract, listePeriodesConsoFixeStore]);

  return (
    <View style={stack.apart}>
      <Tabs key={source} opensOnVideos={source === dataType.VOD} />
      <FixImpactCarbon />
    </View>
  );
});
