import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { Button, SpacerSize } from '@/design/editions/restitution';

import { useIsThere } from '@/packages/kit';

import { useGoHome } from '../platform';
import { canLeavePreparation, confirmMode, confirmPreparation, showEquipment, showModes } from '../steps';
import { useStores } from '../stores';
import type { Stores } from '../stores';
import { ReturnStep } from '../types';
import { t } from '../wording.fr';

interface Action {
  text: string;
  run: (stores: Stores) => unknown;
  disabled?: boolean;
}

const backText = 'screens.DeliveryModesScreen.StepTwo.back';
const nextText = 'components.NextStep.next-step';

function actionsOf(
  step: number,
  stores: Stores,
  { goHome, isThere }: { goHome: () => void; isThere: () => boolean },
): [back: Action, next: Action] {
  const { addressStore, deliveryModesStore, returnLabelStore } = stores;
  switch (step) {
    case ReturnStep.MODE:
      return [
        { text: backText, run: showEquipment },
        { text: nextText, run: confirmMode, disabled: !deliveryModesStore.currentDeliveryModeInit },
      ];
    case ReturnStep.PREPARATION: {
      const booksPickup = addressStore.eligibility && !returnLabelStore.returnLabelDateEmport;
      const text = `screens.PreparationScreen.StepThree.${booksPickup ? 'confirmation' : 'nextStep'}`;
      return [
        { text: backText, run: showModes },
        { text, run: () => confirmPreparation(stores, isThere), disabled: !canLeavePreparation(stores) },
      ];
    }
    case ReturnStep.CONFIRMATION:
      return [
        { text: 'screens.ConfirmationScreen.deliveryMode', run: showModes },
        { text: 'screens.ConfirmationScreen.dashboard', run: goHome },
      ];
    default:
      return [
        { text: 'screens.EquipmentsScreen.StepOne.Steps.step-one.back-to-dashboard', run: goHome },
        { text: nextText, run: showModes },
      ];
  }
}

/** Next and back. Neither answers while a label is being made. */
export const NextStep = observer(function NextStep({ step }: { step: number }) {
  const stores = useStores();
  const [back, next] = actionsOf(step, stores, { goHome: useGoHome(), isThere: useIsThere() });
  const isBusy = stores.returnLabelStore.isCreatingReturnLabel;
  return (
    <View style={styles.buttons}>
      <Button
        variant="PRIMARY"
        loading={isBusy}
        pressWhileLoading={false}
        disabled={next.disabled}
        onClick={() => void next.run(stores)}
      >
        {t(next.text)}
      </Button>
      <Button variant="SECONDARY" disabled={isBusy} onClick={() => void back.run(stores)}>
        {t(back.text)}
      </Button>
    </View>
  );
});

const styles = StyleSheet.create({ buttons: { gap: SpacerSize.SMALL } });
