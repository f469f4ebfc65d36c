import { StyleSheet, View, type ViewProps } from 'react-native';

interface SpacerProps extends ViewProps {
  /** A member of `SpacerSize`, or any number of points. */
  size?: number;
  horizontal?: boolean;
}

export function Spacer({ size = 0, horizontal, ...rest }: SpacerProps) {
  return <View style={[styles.void, horizontal ? { width: size } : { height: size }]} {...rest} />;
}

Spacer.displayName = 'Spacer';

const styles = StyleSheet.create({
  // The touch areas of small controls reach into the space around them.
  void: { pointerEvents: 'none' },
});
