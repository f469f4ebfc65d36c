import { StyleSheet, View, type ViewProps } from 'react-native';

interface ButtonListProps extends ViewProps {
  /** Buttons narrower than the list stand in its middle. */
  centered?: boolean;
}

/** Buttons under one another. */
export function ButtonList({ centered, style, ...rest }: ButtonListProps) {
  return <View style={[styles.list, centered && styles.centered, style]} {...rest} />;
}

ButtonList.displayName = 'ButtonList';

const styles = StyleSheet.create({
  list: { width: '100%', gap: 16 },
  centered: { alignItems: 'center' },
});
