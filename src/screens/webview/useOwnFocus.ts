import type { RefObject } from 'react';
import type { View } from 'react-native';

/** On a phone the screens below tell by themselves that they are covered. */
export const useOwnFocus: (window: RefObject<View | null>, isOpen: boolean) => void = () => {};
