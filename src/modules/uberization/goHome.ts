import { navigate } from '@/navigation/navigate';
import { BottomTapScreens } from '@/navigation/routeNames';

export const goHome = () => navigate(BottomTapScreens.HOME_SCREEN, {});
