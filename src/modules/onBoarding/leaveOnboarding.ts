import { navigate } from '@/navigation/navigate';
import { RootScreens } from '@/navigation/routeNames';

/** Opens the tabs, upon which the navigator of the first launch takes itself out of the stack. */
export const leaveOnboarding = (): void => navigate(RootScreens.BOTTOM_TAB_NAVIGATOR);
