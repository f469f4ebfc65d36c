import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { useSendAgain } from '@/components/sendings/useSendAgain';
import { Button, SpacerSize } from '@/design/editions/restitution';
import { useIsThere } from '@/packages/kit';
import { useBackKey } from '@/screenHelpers/screen/useBackKey';

import { useGoHome } from '../platform';
import {
  canConfirmMode,
  canLeavePreparation,
  confirmMode,
  confirmPreparation,
  showEquipment,
  showModes,
} from '../steps';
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
  const { addressStore, returnLabelStore } = stores;
  switch (step) {
    case ReturnStep.MODE:
      return [
        { text: backText, run: showEquipment },
        { text: nextText, run: confirmMode, disabled: !canConfirmMode(stores) },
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

const textOfAgain = (name: string) => t(`components.NextStep.again.${name}`);

/** Back and next. Neither answers while a label is being made. Android's back key does what "back" does. */
export const NextStep = observer(function NextStep({ step }: { step: number }) {
  const stores = useStores();
  const { creation, isCreatingReturnLabel: isBusy } = stores.returnLabelStore;
  const [back, next] = actionsOf(step, stores, { goHome: useGoHome(), isThere: useIsThere() });
  const goBack = () => void back.run(stores);
  const goOn = () => void next.run(stores);
  const { press, question } = useSendAgain(creation, t(next.text), goOn, textOfAgain);
  useBackKey(step === ReturnStep.EQUIPMENT || isBusy ? null : goBack);
  return (
    <View style={styles.buttons}>
      <Button variant="SECONDARY" disabled={isBusy} onClick={goBack}>
        {t(back.text)}
      </Button>
      <Button
        variant="PRIMARY"
        loading={isBusy}
        pressWhileLoading={false}
        disabled={next.disabled}
        onClick={step === ReturnStep.PREPARATION ? press : goOn}
      >
        {t(next.text)}
      </Button>
      {question}
    </View>
  );
});

const styles = StyleSheet.create({ buttons: { gap: SpacerSize.SMALL } });
