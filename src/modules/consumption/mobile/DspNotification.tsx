import { observer } from 'mobx-react-lite';

import { useStores } from '@/core/stores';
import { ActionClic } from '@/core/tags/enums';
import { Alert, Link, StatusState, Text } from '@/design/app';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { consumptionPage, useConsumptionClick } from '../hooks/tags';

const pageParams = { ...consumptionPage, pageVariante: '' };

/** Says that purchases on the invoice are blocked, and until when. */
export const DspNotification = observer(function DspNotification() {
  const { dps2 } = useStores().consumptionStore.contract;
  const openPage = useWebView();
  const sendClick = useConsumptionClick();
  if (!dps2) return null;

  const explain = () => {
    sendClick(ActionClic.REDIRECTION, 'Alerte_encart_DSP2_conso_reduite', pageParams);
    void openPage({ params: { uriKey: 'reglementAchatNum', title: dps2.urlCta }, pageParams });
  };

  return (
    <Alert
      status={StatusState.INFO}
      title={dps2.title}
      description={
        <>
          <Text>{dps2.description}</Text>
          <Link onClick={explain}>{dps2.urlCta}</Link>
        </>
      }
    />
  );
});
