import { observer } from 'mobx-react-lite';

import { useStores } from '@/core/stores';
import { Badge, Button, Icon, IconName, Text, Title } from '@/design/app';
import { navigate } from '@/navigation/navigate';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { boxHandlerScreenList } from '../boxHandlerScreenList';
import { Panel } from '../components/pieces';
import { Line, Strong } from '../components/rows';
import { forceSignalIconFrom } from '../forceSignal';
import { isBoxReachable } from '../reach';
import { t } from './wording.fr';

const texts = 'modules.boxHandler';

interface WifiStatusProps {
  loading?: boolean;
  tag?: { weakSignal?: () => void; boxConnection?: () => void };
}

/** Whether the phone reaches the box, the box the Internet, and a TV box the box. */
export const WifiStatus = observer(function WifiStatus({ loading, tag }: WifiStatusProps) {
  const stores = useStores();
  const { isBoxAccessible, hasInternet, getForceSignal, isWeakSignal, isSTBActive } = stores.dataStore;
  const openPage = useWebView();
  const wifiIcon =
    isBoxAccessible && hasInternet ? forceSignalIconFrom(getForceSignal) : IconName.WIFI_UNAVAILABLE;
  const tvIcon = <Icon name={IconName.TV} skeleton={loading} />;

  function optimize() {
    tag?.weakSignal?.();
    void openPage({ params: { title: t(`${texts}.optimizeButton`), uriKey: 'optimizeWifi' } });
  }

  function connect() {
    tag?.boxConnection?.();
    navigate(boxHandlerScreenList.KUBO_CONNECTION);
  }

  return (
    <>
      <Title level="FOUR" testId="myKubo">
        {t(`${texts}.myKubo`)}
      </Title>
      <Panel>
        <Line start={<Icon name={wifiIcon} skeleton={loading} />}>
          <Strong skeleton={loading} testId="connectedToMyKubo">
            {t(isBoxAccessible ? `${texts}.connectedToMyKubo` : `${texts}.notConnectedToMyKubo`)}
          </Strong>
          {!hasInternet && (
            <Text skeleton={loading} testId="notAccessInternet">
              {t(`${texts}.notAccessInternet`)}
            </Text>
          )}
        </Line>
        <Line start={isSTBActive || loading ? tvIcon : <Badge status="INFO">{tvIcon}</Badge>}>
          <Strong skeleton={loading} testId="tvBoxConnected">
            {t(isSTBActive ? `${texts}.tvBoxConnected` : `${texts}.tvBoxNotConnected`)}
          </Strong>
        </Line>
        {isWeakSignal && isBoxAccessible && !loading && (
          <Button variant="PRIMARY" testId="optimizeButton" onClick={optimize}>
            {t(`${texts}.optimizeButton`)}
          </Button>
        )}
        {!isBoxReachable(stores) && (
          <Button variant="PRIMARY" testId="boxConnection" onClick={connect}>
            {t(`${texts}.boxConnection`)}
          </Button>
        )}
      </Panel>
    </>
  );
});
