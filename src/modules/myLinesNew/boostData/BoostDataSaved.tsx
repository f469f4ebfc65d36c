import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { HeroCards } from '@/components/layout/HeroCards';
import { Screen } from '@/components/screen/Screen';
import { useStores } from '@/core/stores';
import {
  Box,
  BoxContent,
  Button,
  Divider,
  Icon,
  IconName,
  SpacerSize,
  Text,
  Title,
  View,
} from '@/design/app';
import { useBoostTexts } from '@/modules/consumption';
import { useBackKey } from '@/screenHelpers/screen/useBackKey';

import { useBackToCockpit, useBoostTerms, useCreateOrder } from './hooks';
import { t } from './wording.fr';

const texts = 'modules.myLinesNew.boostData.savedData';

interface BackButtonProps extends ReturnType<typeof useBackToCockpit> {
  label: string;
  disabled?: boolean;
}

const MyLinesBackButton = ({ label, leave, isLeaving, disabled }: BackButtonProps) => (
  <Button variant="SECONDARY" loading={isLeaving} disabled={disabled} onClick={() => void leave()}>
    {label}
  </Button>
);

const BoostDataSuccessCard = observer(function BoostDataSuccessCard() {
  const { availableBoostData } = useBoostTexts();
  const { phoneNumber, duration, unit } = useBoostTerms();
  // The refresh that follows may bring no offer any more.
  const [bought] = useState({ volume: availableBoostData, duration: `${duration} ${unit}` });
  return (
    <Box>
      <BoxContent style={styles.stack}>
        <Title level="FOUR" typo="has-text-centered">
          {t(`${texts}.card.title`)}
        </Title>
        <Text typo="has-text-weight-semibold">{t(`${texts}.card.description`, { msisdn: phoneNumber })}</Text>
        <Text>{bought.volume}</Text>
        <Divider marginless />
        <Text typo="has-text-weight-semibold">{t(`${texts}.card.content`)}</Text>
        <Text>{bought.duration}</Text>
      </BoxContent>
    </Box>
  );
});

/** No way leads back to the order. */
function BoostDataSuccess() {
  const back = useBackToCockpit();
  useBackKey(back.leave);
  return (
    <Screen
      title={t('modules.myLinesNew.boostData.title')}
      onBack={null}
      padded={false}
      footer={<MyLinesBackButton {...back} label={t(`${texts}.button`)} />}
    >
      <HeroCards
        iconName={IconName.LIGHTBULB_ON}
        title={t(`${texts}.title`)}
        text={t(`${texts}.boostDescription`)}
      >
        <BoostDataSuccessCard />
      </HeroCards>
    </Screen>
  );
}

function BoostDataError() {
  const back = useBackToCockpit();
  const { handleConfirmBoostData, loading } = useCreateOrder();
  const retry = t(`${texts}.error.first-button`);
  const footer = (
    <>
      <Button
        variant="PRIMARY"
        loading={loading}
        disabled={back.isLeaving}
        onClick={() => void handleConfirmBoostData()}
      >
        {retry}
      </Button>
      <MyLinesBackButton {...back} disabled={loading} label={t(`${texts}.error.second-button`)} />
    </>
  );
  return (
    <Screen title={t('modules.myLinesNew.boostData.title')} scroll={{ centerContent: true }} footer={footer}>
      <Icon name={IconName.TIMES_CIRCLE} size="large" color="ERROR" align="ALIGNED_CENTER" />
      <Title level="THREE" typo="has-text-centered">
        {t(`${texts}.error.title`)}
      </Title>
      <View style={styles.stack}>
        {['first', 'second', 'third'].map((line) => (
          <Text key={line} typo="has-text-centered">
            {t(`${texts}.error.${line}-description`)}
          </Text>
        ))}
      </View>
    </Screen>
  );
}

/** How the order of a boost ended. */
export const BoostDataSaved = observer(function BoostDataSaved() {
  const { boostSuccess } = useStores().myLinesStore.boosts;
  // The outcome is cleared while this screen still slides away: a success must not turn into a failure then.
  const [hasSucceeded, setSucceeded] = useState(false);
  if (boostSuccess && !hasSucceeded) setSucceeded(true);
  return hasSucceeded ? <BoostDataSuccess /> : <BoostDataError />;
});

const styles = StyleSheet.create({ stack: { gap: SpacerSize.TWO } });
