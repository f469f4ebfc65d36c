import { StyleSheet, View, type ViewProps } from 'react-native';

/** Buttons under one another. */
export function ButtonList({ style, ...rest }: ViewProps) {
  return <View style={[styles.list, style]} {...rest} />;
}

ButtonList.displayName = 'ButtonList';

const styles = StyleSheet.create({ list: { width: '100%', gap: 16 } });
