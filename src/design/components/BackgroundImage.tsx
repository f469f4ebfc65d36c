import { Image, StyleSheet, type ImageSourcePropType } from 'react-native';

import { reachable } from '@/platform/addresses';

/** An address, or a picture of the application: what `require` of a picture gives. */
export type ImageSource = string | ImageSourcePropType;

export const imageSource = (source: ImageSource): ImageSourcePropType =>
  typeof source === 'string' ? { uri: reachable(source) } : source;

/** Fills the view whose first child it is; the view's other children lie on it. */
export function BackgroundImage({ source }: { source: ImageSource }) {
  return <Image aria-hidden source={imageSource(source)} resizeMode="cover" style={styles.fill} />;
}

const styles = StyleSheet.create({
  fill: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
});
