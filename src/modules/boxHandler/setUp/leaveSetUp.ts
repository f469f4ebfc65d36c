import { StackActions } from '@react-navigation/native';
import type { NavigationState } from '@react-navigation/native';

import { navigateUnchecked, navigationRef } from '@/navigation/navigate';

import { boxHandlerScreenList } from '../boxHandlerScreenList';

const stepper = 'StepperScreen';

/** The navigators around the set-up, from the outermost one in. */
function hostsOfSetUp(state: NavigationState | undefined): NavigationState[] {
  if (!state || state.routeNames.includes(boxHandlerScreenList.ONBOARDING_START)) return [];
  return [state, ...hostsOfSetUp(state.routes[state.index]?.state as NavigationState | undefined)];
}

/** Ends the set-up: back to the steps of the first launch or, where there are none, to the screen beneath it. */
export function leaveSetUp(): void {
  const hosts = hostsOfSetUp(navigationRef.getRootState());
  if (hosts.some(({ routeNames }) => routeNames.includes(stepper))) {
    return navigateUnchecked(stepper, { shouldSkipFixScreen: true });
  }
  const host = hosts.filter(({ index }) => index > 0).at(-1);
  if (host) navigationRef.dispatch({ ...StackActions.pop(), target: host.key });
}
