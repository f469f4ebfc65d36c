import { observer } from 'mobx-react-lite';

import { LoadSwitch } from '@/components/screen/LoadSwitch';
import { Screen } from '@/components/screen/Screen';
import { useProvidedGraphClient } from '@/core/gateway/GraphClientProvider';
import { useStores } from '@/core/stores';
import { StoreStatus } from '@/core/StoreStatus';
import { isMobile } from '@/core/utils/lineTypes';
import { Box, BoxContent, Icon, IconColor, IconName, View } from '@/design/app';
import { SkeletonBoxes } from '@/design/components/SkeletonBoxes';
import { useFocusEffect } from '@/screenHelpers/screen/useFocusEffect';
import { usePageTag } from '@/screenHelpers/tags/usePageTag';

import { PricedRow } from '../components/PricedRow';
import { ResetInfo } from '../components/ResetInfo';
import { stack } from '../components/stack';
import { MobileExceededOtherService } from './MobileExceededOtherService';
import { MobileExceededYourService } from './MobileExceededYourService';
import { t } from './wording.fr';

const pageTag = {
  page: 'Info_depassement_de_forfait',
  parcours: 'Consommation_depassement_forfait',
  univers: 'Offre',
};

function Total({ amount, caption }: { amount: number | undefined; caption: string }) {
  return (
    <Box>
      <BoxContent>
        <PricedRow
          icon={<Icon name={IconName.INFOS_CIRCLE} color={IconColor.WARNING} />}
          label={t('modules.consumption.packageOverrun')}
          caption={caption}
          amount={amount}
        />
      </BoxContent>
    </Box>
  );
}

/** What the current line was charged outside its plan in this period. */
export const PackageOverrun = observer(function PackageOverrun() {
  const { consumptionHorsForfaitStore, lineSelectoreStore } = useStores();
  const client = useProvidedGraphClient();
  const { charges, fetchHorsForfait, packageOverrun } = consumptionHorsForfaitStore;
  const { id, hasDetail, overrunValue, yourCom, rechargeData, yourService, otherService } = packageOverrun;
  const isMobileLine = isMobile(lineSelectoreStore.currentContract);

  // While the screen is open the line may change, its figures may come, and what was bought on a page may be booked.
  useFocusEffect(
    (isFocused) => {
      if (isFocused) void fetchHorsForfait(client, isMobileLine);
    },
    [client, fetchHorsForfait, id, isMobileLine, charges.status === StoreStatus.STALE],
  );
  usePageTag(pageTag, 'mount');

  // Only what is known has figures: sections of 0 euros would contradict the total.
  const detail = (
    <View style={stack.apart}>
      <MobileExceededYourService
        hasDetail={hasDetail}
        idContract={id}
        yourCom={yourCom}
        rechargeData={rechargeData}
      />
      <MobileExceededOtherService
        hasDetail={hasDetail}
        idContract={id}
        yourService={yourService}
        otherService={otherService}
      />
    </View>
  );
  return (
    <Screen key={id} title={t('modules.consumption.understandOverrun')}>
      <ResetInfo />
      <Total
        amount={overrunValue}
        caption={t(`modules.consumption.${isMobileLine ? 'withoutRefills' : 'detailOnInvoice'}`)}
      />
      {isMobileLine && id ? (
        <LoadSwitch
          entry={charges}
          errorTitle={t('modules.consumption.overrunUnavailable')}
          onRetry={() => fetchHorsForfait(client, isMobileLine)}
          fallback={detail}
          skeleton={<SkeletonBoxes heights={[230, 300]} />}
        >
          {detail}
        </LoadSwitch>
      ) : (
        detail
      )}
    </Screen>
  );
});
