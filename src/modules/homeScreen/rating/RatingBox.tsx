/*
 * Draws one answer to the rating question as a box with an icon and a text. A press reports the
 * page of that answer, then calls the onClick it was given, which decides what follows.
 */
import { StyleSheet } from 'react-native';

import { TagCoType } from '@/core/tags/enums';
import { Box, BoxContent, Icon, IconSize, SpacerSize, Text } from '@/design/app';
import type { IconColor, IconName } from '@/design/app';
import { useTags } from '@/screenHelpers/tags/useTags';

import type { RatingStatus } from './enums';
import { answerPage } from './pages';

export interface RatingBoxProps {
  onClick: () => void;
  iconName: IconName;
  iconColor: IconColor;
  description: string;
  status: RatingStatus;
}

/** One of the answers. */
export function RatingBox({ onClick, iconName, iconColor, description, status }: RatingBoxProps) {
  const { sendTags } = useTags();

  function answer() {
    // Not awaited, so the answer takes effect without waiting for the tag. The status ends up in
    // the page's name: GOOD gives Note_positive.
    void sendTags(TagCoType.PAGE, answerPage(status));
    onClick();
  }

  return (
    <Box fullheight chevron={false} onClick={answer}>
      <BoxContent style={styles.content}>
        <Icon name={iconName} color={iconColor} size={IconSize.LARGE} align="ALIGNED_CENTER" />
        <Text level="THREE" typo="has-text-centered">
          {description}
        </Text>
      </BoxContent>
    </Box>
  );
}

const styles = StyleSheet.create({ content: { gap: SpacerSize.TWO, paddingHorizontal: SpacerSize.ONE } });
