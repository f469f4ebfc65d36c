import type { ViewStyle } from 'react-native';

/** A browser scrolls what is merely "hidden" to the link that is pressed or has the focus, away from the pointer. */
export const clipped = { overflow: 'clip' } as unknown as ViewStyle;
