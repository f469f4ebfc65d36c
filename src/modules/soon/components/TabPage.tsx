import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { CustomSection } from '@/components/layout/CustomSection';
import { MainHeaderTitle } from '@/components/headers/MainHeaderTitle';
import { ScrollView, SpacerSize, TesseraColor, View } from '@/design/app';

interface TabPageProps {
  title: string;
  children: ReactNode;
}

/** What the tabs that are not there yet look like. */
export const TabPage = ({ title, children }: TabPageProps) => (
  <View flexable backgroundColor={TesseraColor.NEUTRAL_FADE}>
    <MainHeaderTitle title={title} />
    <ScrollView>
      <CustomSection backgroundColor={TesseraColor.NEUTRAL_FADE} style={styles.content}>
        {children}
      </CustomSection>
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({ content: { gap: SpacerSize.FIVE } });
