import { StyleSheet, View } from 'react-native';

import { SpacerSize } from '@/design/app';
import { Loader } from '@/design/components/Loader';

/** Stands in the middle of a screen that has nothing to show yet. */
export const Spinner = () => (
  <View style={styles.middle}>
    <Loader />
  </View>
);

const styles = StyleSheet.create({ middle: { alignItems: 'center', paddingVertical: SpacerSize.EIGHT } });
