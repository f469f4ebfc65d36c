/*
 * Shows the name of the box and its offer beside a ring of the data used. The figures come from
 * impactCarbon in the consumption store, whose fixImpactCarbonConsumption also decides in
 * BoxConsumption whether this tab is offered at all.
 */
import { observer } from 'mobx-react-lite';

import { useStores } from '@/core/stores';
import { formatBytes } from '@/core/utils/quantities';
import { Column, Columns, StatusState, Text, TextLevels, Title, TitleLevels } from '@/design/app';

import { Gauge } from '../components/Gauge';
import { boxTotalOf, limitText, shareOf } from '../models/allowance';

/** The data that went through the box. */
export const BoxData = observer(function BoxData() {
  const { consumptionStore, lineSelectoreStore } = useStores();
  const { impactCarbon } = consumptionStore;
  const used = impactCarbon?.fixImpactCarbonConsumption ?? 0;
  // A total that isn't given counts as 0. With 1024 used of 4096, the ring is at 25 percent.
  const allowed = boxTotalOf(
    impactCarbon?.isUnlimitedDataFixOffer,
    impactCarbon?.fixImpactCarbonTotalConsumption ?? 0,
  );
  const { name } = lineSelectoreStore.boxInfo;
  // Often a second line under the name; it is left out when both are the same words.
  const offer = lineSelectoreStore.currentContract?.abonnement?.libelle;
  return (
    <Columns verticalAlign="ALIGNED_CENTER">
      <Column>
        <Title level={TitleLevels.FIVE}>{name}</Title>
        {offer !== name && <Text level={TextLevels.TWO}>{offer}</Text>}
      </Column>
      <Column narrow>
        <Gauge
          status={StatusState.INFO}
          // Without an allowance there is no limit to name, and whatever was used fills the ring.
          percent={shareOf(used, allowed || 1)}
          progressValue={formatBytes(used, { decimals: 1 })}
          progressLimit={allowed ? `/ ${limitText(allowed, formatBytes)}` : undefined}
        />
      </Column>
    </Columns>
  );
});
