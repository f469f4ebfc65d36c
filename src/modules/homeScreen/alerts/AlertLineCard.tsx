import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { useStores } from '@/core/stores';
import type { KnownContract } from '@/core/utils/contracts';
import { BoxFooter, Column, Columns, Icon, SpacerSize, TesseraColor, Text, View } from '@/design/app';
import { useEsimNavigation } from '@/modules/esim';
import { useFlag } from '@/screenHelpers/config/useFlag';
import { useHomeSkeleton } from '@/screenHelpers/customer/useHomeSkeleton';
import { useLocalizedValue } from '@/screenHelpers/config/useLocalizedValue';

import { KeptPlace } from '../components/KeptPlace';
import { getAlertProps } from './getAlertProps';
import type { CardAlert } from './getAlertProps';
import './wording.fr';

function AlertLineCardTemplate({
  backgroundColor = TesseraColor.WARNING_FADE,
  iconName,
  text,
  onClick,
}: CardAlert) {
  const { localizedValue } = useLocalizedValue();
  return (
    <BoxFooter backgroundColor={backgroundColor} style={styles.strip}>
      <Columns verticalAlign="ALIGNED_CENTER">
        <Column narrow>
          <Icon name={iconName} />
        </Column>
        <Column>{localizedValue(text, {}, onClick)}</Column>
      </Columns>
    </BoxFooter>
  );
}

const AlertSkeleton = () => (
  <View aria-hidden style={styles.placeholder}>
    <Text skeleton level="TWO">
      {'*'.repeat(24)}
    </Text>
  </View>
);

/** The foot of a line's card, when something about the line needs the customer's attention. */
export const AlertLineCard = observer(function AlertLineCard({
  selectedContract,
}: {
  selectedContract: KnownContract;
}) {
  const { consumptionStore, lineSelectoreStore, myLinesStore, notificationsStore } = useStores();
  const { isEsimV2Enabled } = useFlag('ENABLE_ESIM_V2');
  const installEsim = useEsimNavigation();
  const areNoticesAwaited = useHomeSkeleton();
  const contractId = selectedContract.id;
  const isSimListLoading = myLinesStore.isAwaited('simList', contractId);
  const alert = getAlertProps({
    contractId,
    selectedContract,
    consumptionContract: consumptionStore.getSpeceficContract(contractId),
    notifications: notificationsStore.notifications,
    simList: myLinesStore.simList,
    isSimListLoading,
    isEsimV2Enabled,
    handleEsimNavigation(parentScreen) {
      // It is the current line's eSIM that gets installed.
      lineSelectoreStore.currentContractId = contractId;
      installEsim(parentScreen);
    },
  });
  const isAwaited = !alert && (areNoticesAwaited || isSimListLoading);
  return (
    <KeptPlace name={`alert-${contractId}`} isAwaited={isAwaited} placeholder={<AlertSkeleton />}>
      {alert && <AlertLineCardTemplate {...alert} />}
    </KeptPlace>
  );
});

const styles = StyleSheet.create({
  strip: { paddingHorizontal: SpacerSize.FOUR },
  placeholder: { flex: 1, justifyContent: 'center', paddingHorizontal: SpacerSize.FOUR },
});
