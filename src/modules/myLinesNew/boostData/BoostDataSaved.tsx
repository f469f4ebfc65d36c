import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { HeroCards } from '@/components/layout/HeroCards';
import { sendingButton } from '@/components/sendings/sendingButton';
import { useSendAgain } from '@/components/sendings/useSendAgain';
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
import type { OrderedBoost } from '@/modules/myLines';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useBackKey } from '@/screenHelpers/screen/useBackKey';

import { useCreateOrder } from './hooks';
import { t } from './wording.fr';

const texts = 'modules.myLinesNew.boostData.savedData';

const BoostDataSuccessCard = ({ boost }: { boost: OrderedBoost }) => (
  <Box>
    <BoxContent style={styles.stack}>
      <Title level="FOUR" typo="has-text-centered">
        {t(`${texts}.card.title`)}
      </Title>
      <Text typo="has-text-weight-semibold">
        {t(`${texts}.card.description`, { msisdn: boost.phoneNumber })}
      </Text>
      <Text>{boost.volume}</Text>
      <Divider marginless />
      <Text typo="has-text-weight-semibold">{t(`${texts}.card.content`)}</Text>
      <Text>{boost.duration}</Text>
    </BoxContent>
  </Box>
);

/** Leads to the line that the boost is for. */
const MyLinesBackButton = observer(function MyLinesBackButton({ boost }: { boost: OrderedBoost }) {
  const { sending, showLine } = useCreateOrder(boost);
  const isDone = useStores().myLinesStore.boostSuccess(boost.contractId);
  return (
    <Button variant="SECONDARY" disabled={sending.isBusy} onClick={showLine}>
      {t(`${texts}.${isDone ? 'button' : 'error.second-button'}`)}
    </Button>
  );
});

/** No way leads back to the order. */
function BoostDataSuccess({ boost }: { boost: OrderedBoost }) {
  const { showLine } = useCreateOrder(boost);
  useBackKey(showLine);
  return (
    <Screen
      title={t('modules.myLinesNew.boostData.title')}
      onBack={null}
      padded={false}
      footer={<MyLinesBackButton boost={boost} />}
    >
      <HeroCards
        isSpoken
        iconName={IconName.LIGHTBULB_ON}
        title={t(`${texts}.title`)}
        text={t(`${texts}.boostDescription`)}
      >
        <BoostDataSuccessCard boost={boost} />
      </HeroCards>
    </Screen>
  );
}

const textOfAgain = (name: string) => t(`modules.myLinesNew.boostData.again.${name}`);

/** It was refused, or it may stand: then whoever orders it again is asked first. */
const BoostDataError = observer(function BoostDataError({ boost }: { boost: OrderedBoost }) {
  const { handleConfirmBoostData, sending } = useCreateOrder(boost);
  const error = sending.isUnanswered ? 'unanswered' : 'error';
  const label = t(`${texts}.error.first-button`);
  const { press, question } = useSendAgain(sending, label, () => void handleConfirmBoostData(), textOfAgain);
  const footer = (
    <>
      <Button variant="PRIMARY" {...sendingButton(sending, label)} onClick={press} />
      <MyLinesBackButton boost={boost} />
      {question}
    </>
  );
  return (
    <Screen title={t('modules.myLinesNew.boostData.title')} scroll={{ centerContent: true }} footer={footer}>
      <Icon
        name={sending.isUnanswered ? IconName.EXCLAMATION_CIRCLE : IconName.TIMES_CIRCLE}
        size="large"
        color={sending.isUnanswered ? 'WARNING' : 'ERROR'}
        align="ALIGNED_CENTER"
      />
      <Title isSpoken level="THREE" typo="has-text-centered">
        {t(`${texts}.${error}.title`)}
      </Title>
      <View style={styles.stack}>
        {['first', 'second', ...(sending.isUnanswered ? [] : ['third'])].map((line) => (
          <Text key={line} typo="has-text-centered">
            {t(`${texts}.${error}.${line}-description`)}
          </Text>
        ))}
      </View>
    </Screen>
  );
});

/** How the order of a boost ended. */
export const BoostDataSaved = observer(function BoostDataSaved() {
  const { boostOrders, boostSuccess } = useStores().myLinesStore;
  const { contractId = '' } = useRouteParams<'BoostDataSaved'>() ?? {};
  const { about } = boostOrders.at(contractId);
  if (!about) return null;
  return boostSuccess(contractId) ? <BoostDataSuccess boost={about} /> : <BoostDataError boost={about} />;
});

const styles = StyleSheet.create({ stack: { gap: SpacerSize.TWO } });
