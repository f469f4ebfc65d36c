import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Screen } from '@/components/screen/Screen';
import { gigaGiftBackground, Icon, IconName, SpacerSize, Text, Title, View } from '@/design/app';
import { pageMargin } from '@/design/helpers/spacing';

import { t } from '../wording.fr';

interface GigaDonErrorTemplateProps {
  footer: ReactNode;
  /** The end of the texts' keys. */
  error?: 'genericError' | 'unanswered';
}

/** What a failed load and a failed gift both show, each with its own buttons. */
export const GigaDonErrorTemplate = ({ footer, error = 'genericError' }: GigaDonErrorTemplateProps) => (
  <Screen header="none" padded={false} footer={footer}>
    <View backgroundSrc={gigaGiftBackground} style={styles.message}>
      <View>
        <Icon name={IconName.FROWN} size="huge" color="WHITE" align="ALIGNED_CENTER" />
      </View>
      <Title level="ONE" inverted typo="has-text-centered">
        {t(`modules.gigaDon.errorPage.${error}.title`)}
      </Title>
      <Text level="ONE" inverted typo="has-text-centered">
        {t(`modules.gigaDon.errorPage.${error}.subTitle`)}
      </Text>
    </View>
  </Screen>
);

const styles = StyleSheet.create({
  message: { flexGrow: 1, justifyContent: 'center', padding: pageMargin, gap: SpacerSize.FOUR },
});
