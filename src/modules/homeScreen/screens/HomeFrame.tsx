import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { GreyBackground } from '@/components/layout/GreyBackground';

/** The greeting's picture begins right under the status bar, and scrolls away beneath it. */
export const HomeFrame = ({ children }: { children: ReactNode }) => (
  <GreyBackground>
    <SafeAreaView edges={['top']} style={styles.whole}>
      {children}
    </SafeAreaView>
  </GreyBackground>
);

const styles = StyleSheet.create({ whole: { flex: 1 } });
