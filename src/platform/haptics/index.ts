import { impactAsync, ImpactFeedbackStyle } from 'expo-haptics';

import type { Haptics } from './types';

export const haptics: Haptics = {
  // A phone that cannot do it has nothing to say about it.
  tap: () => void impactAsync(ImpactFeedbackStyle.Light).catch(() => {}),
};
