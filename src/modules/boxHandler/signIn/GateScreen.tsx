/*
 * Proves the customer is near the box by having its button pressed within a set time, then leads
 * on to the choice of a password. useGate asks the box to unlock on arrival and moves through the
 * phases, while useButtonWait supplies the countdown and runs the status check. The screen
 * navigates by itself when the gate opens and otherwise offers a button to continue or retry,
 * depending on the phase.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';

import { useStores } from '@/core/stores';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { Alert, Loader, StatusState, Text, Title, View } from '@/design/app';
import type { ImageSource } from '@/design/components/BackgroundImage';
import { navigate } from '@/navigation/navigate';
import { useLocalizedValue } from '@/screenHelpers/config/useLocalizedValue';
import { useTracking1503 } from '@/screenHelpers/tags/tagPlan';

import { getGateStatus, unlockGate } from '../api/localSignIn';
import { boxHandlerScreenList } from '../boxHandlerScreenList';
import { Picture } from '../components/pieces';
import { useBoxParams } from '../navigation/useBoxParams';
import { OnboardingTemplate } from '../setUp/OnboardingTemplate';
import { TimeLeft, useButtonWait } from './useButtonWait';
import { t } from './wording.fr';

const picture = require('@/assets/kuboGate/resetAdminMdp.webp') as ImageSource;
const zolvPicture = require('@/assets/kuboGate/resetAdminMdpZolv.webp') as ImageSource;
const texts = 'modules.boxHandler.gateScreen';

type Phase = 'unlocking' | 'failed' | 'waiting' | 'open';

function useGate() {
  const stores = useStores();
  const navigation = useNavigation();
  const [phase, setPhase] = useState<Phase>('unlocking');
  // The callback reads wait only after its await, when the constant has long been assigned. If the
  // gate is not open yet, the box's own expires corrects the local countdown.
  const wait = useButtonWait(0, phase !== 'waiting', async () => {
    const { success, expires } = await getGateStatus(stores);
    if (success) setPhase('open');
    else if (expires) wait.correct(expires);
  });

  async function unlock() {
    // Also reached from a retry or a return to the screen, so the previous outcome has to be
    // cleared before the request.
    setPhase('unlocking');
    const { success, expires } = await unlockGate(stores);
    // An absent expires counts as 0. Success wins whatever expires says; without success, 30 would
    // mean waiting with 30 on the countdown, while 0 or nothing means failed.
    wait.restart(expires ?? 0);
    if (success) setPhase('open');
    else setPhase(expires ? 'waiting' : 'failed');
  }

  const start = useEffectEvent(() => void unlock());
  useEffect(() => start(), []);

  // Whoever comes back to an open gate whose token is spent has to press the button once more.
  const onFocus = useEffectEvent(() => {
    if (phase === 'open' && !stores.boxLoginStore.temporaryToken) void unlock();
  });
  // addListener returns the function that unsubscribes, which the effect hands back as its
  // cleanup.
  useEffect(() => navigation.addListener('focus', onFocus), [navigation]);
  // Running out is not a phase of its own: phase stays waiting, and isLate is derived from it. The
  // countdown's end therefore means nothing in the other phases.
  return { phase, remaining: wait.remaining, isLate: phase === 'waiting' && wait.hasRunOut, unlock };
}

/** Whoever presses the box's button in time is at home, and may choose a new password. */
export const GateScreen = observer(function GateScreen() {
  const { isZolvFromLine } = useStores().dataStore;
  const { isOnboarding, parentScreen } = useBoxParams();
  const { localizedValue } = useLocalizedValue();
  const navigation = useNavigation();
  const { phase, remaining, isLate, unlock } = useGate();
  const next = isOnboarding ? boxHandlerScreenList.GATE_OPENED_SUCCESS : boxHandlerScreenList.PASSWORD;
  useTracking1503(parentScreen);

  // Focus is checked but is not a dependency. If the gate opens while another screen is in front,
  // nothing moves, and coming back does not push the customer forward again.
  useEffect(() => {
    if (phase === 'open' && navigation.isFocused()) navigate(next);
  }, [navigation, next, phase]);

  // Whoever comes back to an open gate goes on by the button.
  const goOn = phase === 'open' && { buttonFnText: t('common.continue'), buttonFn: () => navigate(next) };
  // Cannot be set together with goOn, as the phases exclude each other, so the order of the two
  // spreads does not matter. A false value spreads to nothing, which leaves no main button while
  // unlocking or during a running wait.
  const retry = (isLate || phase === 'failed') && {
    buttonFnText: t('common.retry'),
    buttonFn: () => void unlock(),
  };

  return (
    <OnboardingTemplate buttonConfigureLater={isOnboarding} {...goOn} {...retry}>
      <Picture src={isZolvFromLine ? zolvPicture : picture} />
      <Title level="TWO">{t(`${texts}.title`)}</Title>
      <Text level="ONE" typo="has-text-weight-semibold">
        {t(`${texts}.subtitle`)}
      </Text>
      {localizedValue(`${texts}.description`, {}, undefined, 'TWO')}
      {phase === 'unlocking' && (
        <View align="ALIGNED_CENTER">
          <Loader />
        </View>
      )}
      {phase === 'waiting' && <TimeLeft seconds={remaining} />}
      {isLate && (
        <Alert
          status={StatusState.WARNING}
          title={t(`${texts}.error.title`)}
          description={t(`${texts}.error.description`)}
        />
      )}
      {phase === 'failed' && (
        <Alert
          status={StatusState.WARNING}
          title={t('modules.boxHandler.noResponse')}
          description={t('modules.boxHandler.noResponseDescription')}
        />
      )}
    </OnboardingTemplate>
  );
});
