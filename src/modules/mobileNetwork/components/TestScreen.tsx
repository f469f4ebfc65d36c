import { useEffect } from 'react';

import { formatBytes } from '@/core/utils/quantities';
import { Alert, Box, BoxContent, Button, Icon, IconName, Progress, Text, Title, View } from '@/design/app';
import { Support } from '@/modules/homeScreen';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { useResult } from '../rules';
import { useNetworkState } from '../useNetworkState';
import { useNetworkTest } from '../useNetworkTest';
import { useServedSignal } from '../useSignal';
import { t } from '../wording.fr';
import { Latency } from './Latency';
import { NetworkIcon } from './NetworkIcon';
import { layout } from './styles';
import { Summary } from './Summary';

const texts = 'modules.mobileNetwork';

const Loading = ({ percent }: { percent: number }) => (
  <View style={layout.close}>
    <View style={layout.row}>
      <Text style={layout.rest}>{t(`${texts}.test.subtitle`)}</Text>
      <Text>{t(`${texts}.test.percent`, { percent: String(percent) })}</Text>
    </View>
    <Progress status="INFO" value={percent} aria-label={t(`${texts}.test.subtitle`)} />
  </View>
);

function amountOf(bitsPerSecond: number): string {
  if (Number.isNaN(bitsPerSecond)) return t(`${texts}.resultBox.failed`);
  if (bitsPerSecond === 0) return t(`${texts}.resultBox.skeletonValue`);
  return t(`${texts}.resultBox.value`, { value: formatBytes(bitsPerSecond / 8) });
}

const ResultBox = ({
  iconName,
  name,
  throughput,
}: {
  iconName: string;
  name: string;
  throughput: number;
}) => (
  <Box shadowless backgroundColor="NEUTRAL_FADE" style={layout.rest}>
    <BoxContent>
      <Icon name={iconName} align="ALIGNED_CENTER" />
      <Text level="TWO" typo={['has-text-centered', 'has-text-weight-semibold']}>
        {amountOf(throughput)}
      </Text>
      <Text level="THREE" typo="has-text-centered">
        {t(`${texts}.resultBox.${name}`)}
      </Text>
    </BoxContent>
  </Box>
);

const FooterSkeleton = () => (
  <>
    <Title level="FOUR" skeleton>
      {t(`${texts}.summary.myNeed`)}
    </Title>
    <Text skeleton>{t(`${texts}.summary.webTitle`)}</Text>
    <Text skeleton>{t(`${texts}.summary.downloadTitle`)}</Text>
    <Button disabled>{t(`${texts}.test.button`)}</Button>
  </>
);

function FooterResult() {
  const openPage = useWebView();
  return (
    <>
      <Title level="FOUR">{t(`${texts}.goFurther`)}</Title>
      <Support isMobileNetwork />
      <Box role="link" onClick={() => void openPage({ params: { uriKey: 'networkMap' } })}>
        <BoxContent>
          <Text>{t(`${texts}.seeNetworkIn3Month`)}</Text>
        </BoxContent>
      </Box>
    </>
  );
}

/** A test that is running, complete or in error. On Wi-Fi it would rate another network, so `onWifi` ends it. */
export function TestScreen({ onWifi }: { onWifi: () => void }) {
  const { key, restart, downloadProgress, uploadProgress, ...measurement } = useNetworkTest();
  const { download, upload, latency } = measurement;
  const isComplete = [download, upload, latency].every((figure) => figure > 0);
  const isInError = [download, upload, latency].some(Number.isNaN);
  const isRunning = !isComplete && !isInError;
  const signal = useServedSignal(isComplete);
  const { globalResult, latencyResult } = useResult(measurement);
  const isOnWifi = useNetworkState()?.type === 'wifi';
  useEffect(() => {
    if (isRunning && isOnWifi) onWifi();
  }, [isOnWifi, isRunning, onWifi]);

  const percent = Math.floor((downloadProgress + uploadProgress) / 2);
  return (
    <>
      <Box shadowless>
        <BoxContent style={layout.apart}>
          {isRunning && <Title level="FIVE">{t(`${texts}.test.title`)}</Title>}
          {isInError && (
            <Alert status="WARNING" iconName={IconName.ALERT} title={t(`${texts}.resultBox.error`)} />
          )}
          <NetworkIcon />
          {isComplete ? (
            <Latency latency={latency} latencyResult={latencyResult} signal={signal} />
          ) : (
            <Loading key={key} percent={percent} />
          )}
          <View style={layout.row}>
            <ResultBox iconName={IconName.DOWNLOAD} name="download" throughput={download} />
            <ResultBox iconName={IconName.UPLOAD} name="upload" throughput={upload} />
          </View>
          {isRunning ? (
            <FooterSkeleton />
          ) : (
            <Summary measurement={measurement} globalResult={globalResult} restart={restart} />
          )}
        </BoxContent>
      </Box>
      {isComplete && <FooterResult />}
    </>
  );
}
