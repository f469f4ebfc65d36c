import { AccessibilityInfo } from 'react-native';

import type { ScreenReader } from './types';

export const screenReader: ScreenReader = {
  say: (words) => AccessibilityInfo.announceForAccessibility(words),
};
