import { stateAppFlow } from '@/core/enums';
import type { RootStore } from '@/core/stores';
import { StoreStatus } from '@/core/StoreStatus';
import { isOnboardingDue } from '@/modules/onBoarding/routes';
import { getRouteName } from '@/navigation/navigate';
import { ForgottenPwdScreens } from '@/navigation/routeNames';
import { isLoginChoiceDue } from '@/screenHelpers/screen/useIsTarget';
import { isHolderChangePending } from '@/screenHelpers/session/useQuillonConnectionRedirect';

/** Whether the customer is kept on a screen: the first launch, the form for a login, or a landline's change of holder. */
const isHeld = (stores: RootStore): boolean =>
  isOnboardingDue(stores) ||
  isLoginChoiceDue(stores) ||
  getRouteName() === ForgottenPwdScreens.UNIQUE_ID ||
  isHolderChangePending(stores);

/** Whether the screens that links lead to are there, and what is known of the customer decides where to. */
export function canFollowLinks(stores: RootStore): boolean {
  const { appFlowStore, homeStore, lineSelectoreStore } = stores;
  const { appFlowState } = appFlowStore;
  const isKnown =
    // Once the lines have come, or failed, no renewal holds a link back.
    lineSelectoreStore.storeStatus !== StoreStatus.OFFLINE ||
    appFlowState === stateAppFlow.USER_WITH_DATA ||
    // The lines come a moment after the rest, unless the phone had kept them.
    (appFlowState === stateAppFlow.USER_WITH_GLOBAL_DATA && lineSelectoreStore.contracts !== undefined);
  return isKnown && homeStore.authenticatedNavigatorLoaded && !isHeld(stores);
}
