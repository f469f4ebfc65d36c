import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LayoutChangeEvent } from 'react-native';

import {
  Button,
  Icon,
  IconColor,
  IconName,
  IconSize,
  Section,
  SpacerSize,
  TesseraColor,
  Title,
} from '@/design/app';
import { navigate } from '@/navigation/navigate';

import { ScreenName } from '../routeNames';
import { BoxChildFeatures } from './BoxChildFeatures';
import { ChildDailySupport } from './ChildDailySupport';
import { childText } from './wording.fr';

interface ChildMasteryUsageProps {
  isRendering: boolean;
  /** These two let the cockpit scroll to the section. */
  refView: Ref<View>;
  onChildLayout: (event: LayoutChangeEvent) => void;
}

/** The cockpit's section for a child's line. */
export function ChildMasteryUsage({ isRendering, refView, onChildLayout }: ChildMasteryUsageProps) {
  if (!isRendering) return null;
  return (
    <View ref={refView} onLayout={onChildLayout}>
      <Section backgroundColor={TesseraColor.MAIN} style={styles.section}>
        <Icon
          name={IconName.CHILDREN_ACCESS}
          color={IconColor.WHITE}
          size={IconSize.LARGE}
          align="ALIGNED_CENTER"
        />
        <Title inverted level="ONE" typo="has-text-centered">
          {childText('masteryOfUsage.title')}
        </Title>
        <Title inverted level="FOUR" typo="has-text-centered">
          {childText('masteryOfUsage.subTitle')}
        </Title>
        <BoxChildFeatures />
        <Button variant="SECONDARY" onClick={() => navigate(ScreenName.CHILD_LINE_OPTIONS_SCREEN)}>
          {childText('masteryOfUsage.detailsCta')}
        </Button>
        <ChildDailySupport />
      </Section>
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: SpacerSize.FOUR, paddingVertical: SpacerSize.SEVEN } });
