/*
 * Draws a centred plus sign and title in a card that acts as a link.
 */
import { StyleSheet } from 'react-native';

import {
  Box,
  BoxContent,
  Icon,
  IconName,
  IconSize,
  SpacerSize,
  Title,
  TitleLevels,
  TypographyAlign,
} from '@/design/app';

/** The last slide of a selection, which leads to the whole catalogue. */
export function SeeMoreCard({ title, onClick }: { title: string; onClick: () => void }) {
  // The arrow function drops whatever the press passes on. OptionItemShop gives a handler with an
  // optional code, and an argument let through would be taken for that code.
  return (
    <Box fullheight chevron="corner" role="link" onClick={() => onClick()}>
      <BoxContent style={styles.content}>
        <Icon name={IconName.PLUS_CIRCLE} size={IconSize.MEDIUM} />
        <Title level={TitleLevels.FOUR} typo={TypographyAlign.TEXT_CENTERED}>
          {title}
        </Title>
      </BoxContent>
    </Box>
  );
}

const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: SpacerSize.TWO,
    paddingVertical: SpacerSize.FIVE,
  },
});
