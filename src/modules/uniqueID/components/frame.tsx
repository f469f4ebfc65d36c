import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Screen } from '@/components/screen/Screen';
import type { ScreenProps } from '@/components/screen/Screen';
import {
  Alert,
  Box,
  Hero,
  Icon,
  IconName,
  IconSize,
  SpacerSize,
  StatusState,
  Text,
  Title,
} from '@/design/app';
import type { AlertProps } from '@/design/components/Alert';
import type { HeroProps } from '@/design/components/Hero';
import { pageMargin } from '@/design/helpers/spacing';

const heroMdp = require('@/assets/backgrounds/heroMdp.webp') as HeroProps['backgroundSrc'];

/** The frame of a form: a card that rides over a picture. The footer's buttons stay above the keyboard. */
export function FormScreen({ hero, children, ...screen }: ScreenProps<never> & { hero?: HeroProps }) {
  const card = (
    <View key="card" style={styles.aroundCard}>
      <Box shadowless>
        <View style={styles.card}>{children}</View>
      </Box>
    </View>
  );
  return (
    <Screen background="white" padded={false} {...screen}>
      <Hero backgroundSrc={heroMdp} backgroundHeight={140} {...hero} overlap={[card]} />
    </Screen>
  );
}

interface PwdForgottenHeaderProps {
  iconName?: string;
  title: string;
  subTitle?: string;
  children?: ReactNode;
  /** The test ids of the title and the subtitle. */
  testIds?: [title: string, subTitle?: string];
}

export function PwdForgottenHeader({
  iconName,
  title,
  subTitle,
  children,
  testIds,
}: PwdForgottenHeaderProps) {
  const [titleId, subTitleId] = testIds ?? ['pwdForgottenHeaderTitle', 'pwdForgottenHeaderSubtitle'];
  return (
    <>
      {!!iconName && <Icon name={iconName} size={IconSize.HUGE} align="ALIGNED_CENTER" />}
      <Title level="FIVE" typo="has-text-centered" testId={titleId}>
        {title}
      </Title>
      {!!subTitle && (
        <Text level="TWO" typo="has-text-centered" testId={subTitleId}>
          {subTitle}
        </Text>
      )}
      {children}
    </>
  );
}

/** Draws nothing without a title. */
export const Warning = (props: AlertProps) => (
  <Alert
    status={StatusState.WARNING}
    iconName={IconName.EXCLAMATION_CIRCLE}
    display={!!props.title}
    {...props}
  />
);

const styles = StyleSheet.create({
  aroundCard: { paddingHorizontal: pageMargin / 2 },
  card: { padding: pageMargin / 2, paddingTop: pageMargin, gap: SpacerSize.FOUR },
});
