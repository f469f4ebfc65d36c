/*
 * Draws the return, one step at a time. The step and the loading status come from the equipment
 * store: a skeleton stands in while it loads, an error offers to load again, and otherwise the
 * step picks the body. The stepper above and the buttons below are shared by the steps, unless the
 * confirmation brings its own buttons.
 */
import { observer } from 'mobx-react-lite';
import type { ComponentType } from 'react';

import { Screen } from '@/components/screen/Screen';
import { StoreStatus } from '@/core/StoreStatus';
import { SkeletonBoxes } from '@/design/components/SkeletonBoxes';
import { useIsWebArea } from '@/packages/kit';

import { Errors } from '../components/Errors';
import { NextStep } from '../components/NextStep';
import { Stepper } from '../components/Stepper';
import { useStores } from '../stores';
import { Mode, ReturnStep } from '../types';
import { StepFour } from './confirmation/StepFour';
import { StepOne } from './equipment/StepOne';
import { StepTwo } from './modes/StepTwo';
import { StepThree } from './preparation/StepThree';

/**
 * A step without an entry, such as `ReturnStep.EQUIPMENT`, falls back to `StepOne`.
 */
const bodies: Record<number, ComponentType> = {
  [ReturnStep.MODE]: StepTwo,
  [ReturnStep.PREPARATION]: StepThree,
  [ReturnStep.CONFIRMATION]: StepFour,
};

/**
 * Without a `Screen` of its own, so it can also stand inside one.
 */
export const EquipmentsSkeleton = () => (
  <>
    <Stepper step={ReturnStep.EQUIPMENT} />
    <SkeletonBoxes heights={[96, 200, 200]} />
  </>
);

export const EquipmentsScreenSkeleton = () => (
  <Screen header="none" background="white">
    <EquipmentsSkeleton />
  </Screen>
);

export const EquipmentsScreen = observer(function EquipmentsScreen() {
  const { equipementsStore, deliveryModesStore, returnLabelStore } = useStores();
  const { status, step } = equipementsStore;
  // Stays above the early returns, as hooks have to run in the same order on every render.
  const isWebArea = useIsWebArea();

  if (status === StoreStatus.LOADING) return <EquipmentsScreenSkeleton />;
  if (status === StoreStatus.ERROR) {
    return (
      <Screen header="none" background="white">
        <Errors onRetry={equipementsStore.load} />
      </Screen>
    );
  }

  const Body = bodies[step] ?? StepOne;
  // As long as there is no label, the choice of the mode stays open.
  const hasOwnButtons =
    step === ReturnStep.CONFIRMATION &&
    deliveryModesStore.currentDeliveryMode === Mode.HOME &&
    !!returnLabelStore.label;
  // `false` when the confirmation has its own buttons, which React renders as nothing.
  const buttons = !hasOwnButtons && <NextStep step={step} />;
  // The preparation may hold no control, and a keyboard must still be able to scroll it.
  const scroll = step === ReturnStep.PREPARATION ? ({ tabIndex: 0 } as const) : undefined;
  // In the web area the buttons follow the body and scroll with it; elsewhere they are the
  // screen's footer.
  return (
    // The key starts each step at its top.
    <Screen key={step} header="none" background="white" scroll={scroll} footer={!isWebArea && buttons}>
      <Stepper step={step} />
      <Body />
      {isWebArea && buttons}
    </Screen>
  );
});
