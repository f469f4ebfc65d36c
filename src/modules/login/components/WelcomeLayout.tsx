import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BackgroundHeight } from '@/components/layout/BackgroundHeight';
import { Logo } from '@/components/Logo';
import { getConfigParameter } from '@/core/config/appConfig';
import { Box, BoxContent, Hero, nerioBackground, ScrollView, SpacerSize, View } from '@/design/app';
import { DeveloperEntry } from '@/modules/developer';
import { statusBar } from '@/platform/statusBar';
import { useFocusEffect } from '@/screenHelpers/screen/useFocusEffect';

interface WelcomeLayoutProps {
  /** The content of the card. */
  children: ReactNode;
  /** Stands at the foot of the screen, or below a longer card. */
  footer: ReactNode;
}

/** A screen for those who are not signed in: the brand, a card that overlaps it, and a foot. */
export function WelcomeLayout({ children, footer }: WelcomeLayoutProps) {
  const { top, bottom } = useSafeAreaInsets();
  // The picture reaches under the system's signs.
  useFocusEffect((isFocused) => (isFocused ? statusBar.lighten() : undefined), []);
  return (
    <ScrollView
      bounce={getConfigParameter('scrollview_bounce') ?? false}
      footer={
        <View style={[styles.footer, { marginBottom: bottom }]}>
          {footer}
          <DeveloperEntry />
        </View>
      }
    >
      <Hero
        backgroundSrc={nerioBackground}
        backgroundHeight={BackgroundHeight.MEDIUM + top}
        style={[styles.band, { paddingTop: top }]}
      >
        <Logo size={80} />
      </Hero>
      <Box style={styles.card}>
        <BoxContent style={styles.content}>{children}</BoxContent>
      </Box>
    </ScrollView>
  );
}

const margin = SpacerSize.FOUR;

const styles = StyleSheet.create({
  band: { alignItems: 'center' },
  card: { width: 'auto', marginHorizontal: margin, marginTop: -SpacerSize.SEVEN },
  content: { paddingTop: SpacerSize.FIVE, paddingBottom: SpacerSize.FOUR },
  footer: { padding: margin, alignItems: 'center', gap: SpacerSize.TWO },
});
