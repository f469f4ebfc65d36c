/*
 * Offers the way to the invoices as a side card, for the contract's holder or a delegated person
 * only.
 */
import { observer } from 'mobx-react-lite';

import { ActionClic } from '@/core/tags/enums';
import { Button, IconName } from '@/design/app';
import { navigate } from '@/navigation/navigate';
import { RootScreens } from '@/navigation/routeNames';
import { useProfileRights } from '@/screenHelpers/customer/useProfileRights';

import { useConsumptionClick } from '../hooks/tags';
import { SideCard } from './SideCard';
import { t } from './wording.fr';

export const BoxMyInvoices = observer(function BoxMyInvoices() {
  const { isHolderOrDelegated } = useProfileRights();
  const sendClick = useConsumptionClick();
  // Anyone else gets no card at all rather than a disabled button. The return comes after both
  // hooks, so a change of rights doesn't alter their order.
  if (!isHolderOrDelegated) return null;

  // The click is tagged before the navigation, while this screen is still the one in view.
  function openInvoices() {
    sendClick(ActionClic.REDIRECTION, 'Consulter_mes_factures');
    navigate(RootScreens.INVOICES_SCREEN);
  }

  return (
    <SideCard
      iconName={IconName.FILE_EURO}
      title={t('modules.consumption.allMyInvoices')}
      description={t('modules.consumption.keepControleOfYourBudget')}
    >
      <Button variant="SECONDARY" onClick={openInvoices}>
        {t('modules.consumption.viewMyInvoices')}
      </Button>
    </SideCard>
  );
});
