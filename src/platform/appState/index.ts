import { AppState as NativeAppState } from 'react-native';
import type { AppStateStatus } from 'react-native';

import type { ApplicationState, AppState } from './types';

/** A process that was started without a screen, for a push, counts as in the background. */
const asState = (status: AppStateStatus): ApplicationState =>
  status === 'active' || status === 'inactive' ? status : 'background';

export const appState: AppState = {
  current: () => asState(NativeAppState.currentState),
  onChange(listener) {
    const subscription = NativeAppState.addEventListener('change', (status) => listener(asState(status)));
    return () => subscription.remove();
  },
};
