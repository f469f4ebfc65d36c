import type { ViewStyle } from 'react-native';

/** Cuts off what doesn't fit, while something opens or closes. */
export const clipped: ViewStyle = { overflow: 'hidden' };
