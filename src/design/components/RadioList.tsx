import { StyleSheet, View, type ViewProps } from 'react-native';

interface RadioListProps extends ViewProps {
  /** The radios stand side by side. */
  horizontalMobile?: boolean;
}

export function RadioList({ horizontalMobile, style, ...rest }: RadioListProps) {
  return (
    <View role="radiogroup" style={[styles.list, horizontalMobile && styles.horizontal, style]} {...rest} />
  );
}

RadioList.displayName = 'RadioList';

const styles = StyleSheet.create({
  // Wide enough that the touch areas of neighbours do not meet.
  list: { gap: 24 },
  horizontal: { flexDirection: 'row', flexWrap: 'wrap' },
});
