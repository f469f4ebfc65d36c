import { useStores } from '@/core/stores';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { useIsAllContractsCancelled } from '@/screenHelpers/customer/useIsAllContractsCancelled';
import { useProfileRights } from '@/screenHelpers/customer/useProfileRights';
import { useAppState } from '@/screenHelpers/session/useAppState';

import { t } from './wording.fr';

export interface StepProps {
  /** Moves to the next step, or ends the first launch after the last one. */
  handleNext: () => void;
}

/** A step's texts by their names, and those that every step has. */
export function textsOf(step: string, itemCount: number) {
  const text = (name: string) => t(`modules.onBoarding.screens.${step}.${name}`);
  const items = Array.from({ length: itemCount }, (_, index) => `item${index + 1}`).map((id) => ({
    id,
    label: text(`items.${id}`),
  }));
  return { text, content: { title: text('title'), items } };
}

export function modalTextsOf(name: string) {
  const key = `modules.onBoarding.modal.${name}`;
  return { title: t(`${key}.title`), description: t(`${key}.description`), buttonText: t(`${key}.button`) };
}

/** Runs what asks the system. When that fails it is traced, and the step stays. */
export function useAttempt(): (work: Promise<unknown>) => void {
  const { kaleon } = useStores();
  return (work) => void work.catch((error: unknown) => kaleon.traceError(error, 'Onboarding'));
}

/** Checks again when the customer comes back, such as from the system's settings. */
export function useReturnCheck(check: () => Promise<void>): void {
  const attempt = useAttempt();
  const onChange = useEffectEvent((isForeground: boolean) => {
    if (isForeground) attempt(check());
  });
  // eslint-disable-next-line react-hooks/rules-of-hooks -- its listener keeps the first callback
  useAppState(onChange, true);
}

/** The permissions are all that this customer is asked about. Needs an observing component. */
export function useHasNoLinesStep(): boolean {
  const { isDelegated, isRestricted } = useProfileRights();
  const { isAllContractsCancelled } = useIsAllContractsCancelled();
  return isAllContractsCancelled || isDelegated || isRestricted;
}
