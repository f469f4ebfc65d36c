import { Children } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

export interface SliderItemProps extends ViewProps {
  testId?: string;
}

/** One slide, as high as the highest one; so is its content, if it is one block. */
export function SliderItem({ testId, style, children, ...rest }: SliderItemProps) {
  return (
    <View
      testID={testId}
      style={[styles.slide, Children.count(children) === 1 && styles.stretching, style]}
      {...rest}
    >
      {children}
    </View>
  );
}

SliderItem.displayName = 'SliderItem';

const styles = StyleSheet.create({
  slide: { flexGrow: 1 },
  stretching: { flexDirection: 'row', alignItems: 'stretch' },
});
