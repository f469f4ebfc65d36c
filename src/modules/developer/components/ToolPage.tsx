import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { GreyBackground } from '@/components/layout/GreyBackground';
import { getConfigParameter } from '@/core/config/appConfig';
import { ScrollView, Section, SpacerSize } from '@/design/app';

interface ToolPageProps {
  children: ReactNode;
  /** Stays in view above what scrolls. */
  header?: ReactNode;
  /** The test id of what scrolls. */
  id?: string;
  bounce?: boolean;
}

/** A column of a tool's pieces. */
export function ToolPage({ children, header, id, bounce }: ToolPageProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <GreyBackground>
      {header && <ToolHeader>{header}</ToolHeader>}
      <ScrollView id={id} bounce={bounce ?? getConfigParameter('scrollview_bounce') ?? false}>
        <Section backgroundColor="NEUTRAL_FADE" style={[styles.column, { marginBottom: bottom }]}>
          {children}
        </Section>
      </ScrollView>
    </GreyBackground>
  );
}

export function ToolHeader({ children }: { children: ReactNode }) {
  return (
    <Section backgroundColor="NEUTRAL_FADE" style={[styles.column, styles.header]}>
      {children}
    </Section>
  );
}

const styles = StyleSheet.create({
  column: { gap: SpacerSize.THREE },
  header: { paddingBottom: SpacerSize.TWO },
});
