import { StyleSheet } from 'react-native';

import { Text, TextLevels } from '@/design/app';

/** Looks like a link, inside a card that is itself the control. */
export function LinkText({ children }: { children: string }) {
  return (
    <Text level={TextLevels.TWO} style={styles.link}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
