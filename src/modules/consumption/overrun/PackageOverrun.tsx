import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';

import { CustomSection } from '@/components/layout/CustomSection';
import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { GreyBackground } from '@/components/layout/GreyBackground';
import { getConfigParameter } from '@/core/config/appConfig';
import { useProvidedGraphClient } from '@/core/gateway/GraphClientProvider';
import { useStores } from '@/core/stores';
import { TagCoType } from '@/core/tags/enums';
import { isMobile } from '@/core/utils/lineTypes';
import { Box, BoxContent, Icon, IconColor, IconName, ScrollView, TesseraColor } from '@/design/app';
import { useTags } from '@/screenHelpers/tags/useTags';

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

function Total({ amount }: { amount: number }) {
  return (
    <Box>
      <BoxContent>
        <PricedRow
          icon={<Icon name={IconName.INFOS_CIRCLE} color={IconColor.WARNING} />}
          label={t('modules.consumption.packageOverrun')}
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
  const { sendTags } = useTags();
  const { fetchHorsForfait, hasFailed, packageOverrun } = consumptionHorsForfaitStore;
  const { id, overrunValue, yourCom, rechargeData, yourService, otherService } = packageOverrun;
  const isMobileLine = isMobile(lineSelectoreStore.currentContract);

  // The line may change while the screen is open, and its figures may come after a link has opened it.
  useEffect(() => void fetchHorsForfait(client, isMobileLine), [client, fetchHorsForfait, id, isMobileLine]);
  useEffect(() => void sendTags(TagCoType.PAGE, pageTag), [sendTags]);

  return (
    <GreyBackground safeBottom>
      <ScrollView key={id} bounce={getConfigParameter('scrollview_bounce') ?? false}>
        <CustomSection backgroundColor={TesseraColor.NEUTRAL_FADE} style={stack.apart}>
          <ResetInfo />
          <Total amount={overrunValue} />
          {hasFailed && (
            <ErrorNotification
              title={t('modules.consumption.overrunUnavailable')}
              onRetry={() => fetchHorsForfait(client, isMobileLine)}
            />
          )}
          <MobileExceededYourService idContract={id} yourCom={yourCom} rechargeData={rechargeData} />
          <MobileExceededOtherService idContract={id} yourService={yourService} otherService={otherService} />
        </CustomSection>
      </ScrollView>
    </GreyBackground>
  );
});
