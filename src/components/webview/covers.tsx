import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import {
  getColorStyle,
  Icon,
  IconName,
  IconSize,
  Loader,
  Spacer,
  SpacerSize,
  Text,
  Title,
  View,
} from '@/design/app';
import { spoken } from '@/design/helpers/spoken';

/** Over a page that can be used already. */
export const LoadingMark = () => (
  <View style={[styles.cover, styles.untouchable]}>
    <Loader />
  </View>
);

export const LoadingCover = () => (
  <View style={[styles.cover, styles.veil]}>
    <Loader />
  </View>
);

interface FailureCoverProps {
  title: string;
  text: string;
  /** The ways on. */
  children: ReactNode;
}

export const FailureCover = ({ title, text, children }: FailureCoverProps) => (
  <View {...spoken} style={[styles.cover, styles.failure]}>
    <Icon name={IconName.EXCLAMATION_CIRCLE} size={IconSize.LARGE} />
    <Spacer size={SpacerSize.THREE} />
    <Title level="FOUR" typo="has-text-centered">
      {title}
    </Title>
    <Spacer size={SpacerSize.TWO} />
    <Text level="ONE" typo="has-text-centered">
      {text}
    </Text>
    <Spacer size={SpacerSize.FIVE} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  untouchable: { pointerEvents: 'none' },
  veil: { backgroundColor: 'rgba(255, 255, 255, 0.85)' },
  failure: { padding: SpacerSize.FIVE, backgroundColor: getColorStyle('BACKGROUND') },
});
