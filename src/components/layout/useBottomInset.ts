import { use } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

/** The height of the system's bar at the foot of the phone. Screens reach under it, unless the tabs stand there. */
export const useBottomInset = (): number => use(SafeAreaInsetsContext)?.bottom ?? 0;
