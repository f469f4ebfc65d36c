import { StyleSheet, View } from 'react-native';

import { RetryLink } from '@/components/errors/RetryLink';
import { getColorStyle, Text } from '@/design/editions/chat';

/** Stands in the place of a picture or a video that failed to load. It can be read in any bubble. */
export const Unavailable = ({ text, onRetry }: { text: string; onRetry: () => void }) => (
  <View style={styles.box}>
    <Text>{text}</Text>
    <RetryLink onRetry={onRetry} />
  </View>
);

const styles = StyleSheet.create({
  box: { gap: 8, padding: 16, borderRadius: 8, backgroundColor: getColorStyle('WHITE') },
});
