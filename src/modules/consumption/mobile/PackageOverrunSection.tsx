import { observer } from 'mobx-react-lite';

import { useStores } from '@/core/stores';
import { ActionClic } from '@/core/tags/enums';
import { Box, BoxContent, Button, ButtonVariant, Icon, IconColor, IconName, IconSize } from '@/design/app';
import { navigate } from '@/navigation/navigate';

import { PricedRow } from '../components/PricedRow';
import { stack } from '../components/stack';
import { consumptionPage, useConsumptionClick } from '../hooks/tags';
import { ConsumptionScreens } from '../routeNames';
import { t } from '../wording.fr';
import { Dravelle } from './Dravelle';
import { DspNotification } from './DspNotification';

const alertPage = { ...consumptionPage, page: 'Alerte_dravelle', pageVariante: '' };

/** What the line costs on top of its plan, under the alerts about that. */
export const PackageOverrunSection = observer(function PackageOverrunSection() {
  const { hFPrice } = useStores().consumptionStore.contract.hfSection;
  const sendClick = useConsumptionClick();
  const isOverrun = !!hFPrice && hFPrice > 0;

  function showDetail() {
    navigate(ConsumptionScreens.PACKAGE_OVERRUN_SCREEN);
    sendClick(ActionClic.REDIRECTION, 'Depassement_forfait_details', alertPage);
  }

  return (
    <Box>
      <BoxContent style={stack.apart}>
        <Dravelle />
        <DspNotification />
        <PricedRow
          icon={
            isOverrun && <Icon name={IconName.INFOS_CIRCLE} color={IconColor.WARNING} size={IconSize.SMALL} />
          }
          label={t('modules.consumption.packageOverrun')}
          amount={hFPrice}
        />
        {isOverrun && (
          <Button variant={ButtonVariant.CONVERSION} onClick={showDetail}>
            {t('modules.consumption.displayDetail')}
          </Button>
        )}
      </BoxContent>
    </Box>
  );
});
