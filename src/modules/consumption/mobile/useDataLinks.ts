import { getConfigParameter } from '@/core/config/appConfig';
import { useStores } from '@/core/stores';
import { ActionClic } from '@/core/tags/enums';
import { UserRight } from '@/core/UserRight';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { consumptionPage, useConsumptionClick, useDataRefillTag } from '../hooks/tags';
import { t } from '../wording.fr';

/** For observing components: the two buttons under a gauge of data, as properties of `ConsumptionProgress`. */
export function useDataLinks() {
  const { consumptionStore, lineSelectoreStore } = useStores();
  const openPage = useWebView();
  const sendClick = useConsumptionClick();
  const refillPage = useDataRefillTag();

  function open(uriKey: 'reloadData' | 'handleMobileConsu', title: string) {
    const uriParams = { id: consumptionStore.currentContractId };
    void openPage({ params: { title, uriKey, uriParams }, pageParams: consumptionPage });
  }

  const reload = {
    firstLinkString: t('modules.consumption.rechargeMyInternet'),
    firstLinkFn() {
      sendClick(ActionClic.REDIRECTION, 'Choisir_une_recharge_internet', refillPage, 'Recharge_data');
      open('reloadData', t('modules.consumption.reloadDataheader'));
    },
  };
  const manage = {
    secondLinkString: t('modules.consumption.handleMyInternet'),
    secondLinkFn() {
      sendClick(ActionClic.REDIRECTION, 'Gerer_ma_conso_internet');
      open('handleMobileConsu', t('modules.consumption.handleMyInternet'));
    },
  };

  const mayBuy = lineSelectoreStore.userRight !== UserRight.RESTRICTED;
  const threshold = getConfigParameter('consu_limit_show_reload_button') || 0;
  return {
    /** A refill is offered once enough of the allowance is used. */
    reloadAt: (percent: number) => mayBuy && Math.max(percent, 0) >= threshold && reload,
    manage,
  };
}
