import { useWindowDimensions } from 'react-native';

/** How much larger than designed texts are drawn, by the phone's settings: what holds them at a fixed height grows with them. */
export const useTextScale = () => Math.min(1.3, Math.max(1, useWindowDimensions().fontScale));
