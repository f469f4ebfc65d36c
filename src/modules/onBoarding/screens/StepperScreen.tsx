/*
 * Leads the customer through the first launch one step at a time, under a bar that shows the
 * progress. The steps come from the customer's contracts, rights and device, and are worked out
 * again on each render, while the state holds a mere position. A step reports its end through
 * `handleNext`, and the box's set-up does so through a route parameter. Both go through `finish`,
 * which moves on or opens the tabs.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useStores } from '@/core/stores';
import { isAndroid } from '@/core/utils/device';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { getColorStyle, SpacerSize, Step, Stepper } from '@/design/app';
import { pageMargin } from '@/design/helpers/spacing';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useIsAllContractsCancelled } from '@/screenHelpers/customer/useIsAllContractsCancelled';
import { useProfileRights } from '@/screenHelpers/customer/useProfileRights';

import { leaveOnboarding } from '../leaveOnboarding';
import { LocalNetworkStepper, MylinesStepper } from '../steps/followUpSteps';
import { GeolocStepper } from '../steps/GeolocStepper';
import { NetworkAuthorizationStepper } from '../steps/NetworkAuthorizationStepper';
import { NotifStepper } from '../steps/NotifStepper';
import { t } from '../steps/wording.fr';

/** Each step's id is also the name of its texts. */
function useSteps() {
  const { isBoxClient } = useStores().onboardingStore;
  const { isHolder } = useProfileRights();
  const { isAllContractsCancelled } = useIsAllContractsCancelled();
  const hasLines = isHolder && !isAllContractsCancelled;
  // The order here is the order on screen. A holder with a box and live contracts gets five steps
  // on Android and four on iOS. The first two are included for everybody, so the list is never
  // empty and `steps[place]` exists.
  return [
    { screenId: 'notif', screen: NotifStepper, isIncluded: true },
    { screenId: 'geoloc', screen: GeolocStepper, isIncluded: true },
    { screenId: 'localNetwork', screen: LocalNetworkStepper, isIncluded: hasLines && isBoxClient },
    { screenId: 'network-authorization', screen: NetworkAuthorizationStepper, isIncluded: isAndroid },
    { screenId: 'lines', screen: MylinesStepper, isIncluded: hasLines },
  ].filter(({ isIncluded }) => isIncluded);
}

export const StepperScreen = observer(function StepperScreen() {
  const { shouldSkipFixScreen } = useRouteParams<'StepperScreen'>() ?? {};
  const steps = useSteps();
  const [position, setPosition] = useState(0);
  // The list follows the contracts, and may get shorter under a step.
  const place = Math.min(position, steps.length - 1);
  // If the customer stands at position 4 of five steps and the contracts turn out cancelled, three
  // steps remain on Android, and `place` becomes 2.
  const { screenId, screen: CurrentStep } = steps[place]!;

  // A permission's answer and the return to the foreground may both report the same step: it ends once.
  const finish = useEffectEvent((finishedId: string) => {
    // `handleNext` carries the id of the render that made it. Once 'notif' has given way to
    // 'geoloc', a late 'notif' no longer matches and is ignored.
    if (finishedId !== screenId) return;
    if (place === steps.length - 1) leaveOnboarding();
    else setPosition(place + 1);
  });

  // Acts when the flag turns true while the box's step is showing. On another step the id differs
  // and nothing moves.
  useEffect(() => {
    if (shouldSkipFixScreen) finish('localNetwork');
  }, [shouldSkipFixScreen]);

  // eslint-disable-next-line react-hooks/rules-of-hooks -- steps call it long after their render
  const handleNext = () => finish(screenId);
  // All the bar's entries receive the current step's title, not their own.
  const label = t(`modules.onBoarding.screens.${screenId}.stepTitle`);
  return (
    <SafeAreaView edges={['top']} testID="onBoardingStepper" style={styles.whole}>
      <View style={styles.bar}>
        <Stepper>
          {steps.map((step, index) => (
            <Step
              wide
              key={step.screenId}
              label={label}
              active={index === place}
              current={index === place}
              done={index < place}
            />
          ))}
        </Stepper>
      </View>
      <CurrentStep handleNext={handleNext} />
    </SafeAreaView>
  );
});

const styles = StyleSheet.create({
  whole: { flex: 1, backgroundColor: getColorStyle('BACKGROUND') },
  bar: { paddingHorizontal: pageMargin, paddingVertical: SpacerSize.FOUR },
});
