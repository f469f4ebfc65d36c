/*
 * Draws the assistant's box: an icon and a name, a description that ends in semibold, and a button
 * that calls the host back. It keeps no state and does not navigate; ChatEntry decides what a
 * press does.
 */
import { StyleSheet, View } from 'react-native';

import {
  Box,
  BoxContent,
  Button,
  ButtonVariant,
  Icon,
  IconName,
  IconSize,
  SpacerSize,
  Text,
  Title,
  TitleLevels,
  TypographyBold,
} from '@/design/app';

import { t } from '../wording.fr';

interface AssistanceSectionFooterProps {
  /**
   * Adds a title above the box, for hosts that have none of their own there.
   */
  showlabel: boolean;
  /**
   * True gives the button the CONVERSION variant; false or undefined gives it PRIMARY.
   */
  isPrimary?: boolean | undefined;
  handleClickGoToChat: () => void;
}

const texts = 'modules.assistance.IM_section';

/** Presents the virtual assistant. */
export const AssistanceSectionFooter = ({
  showlabel,
  isPrimary,
  handleClickGoToChat,
}: AssistanceSectionFooterProps) => (
  <View style={styles.apart}>
    {showlabel && <Title level={TitleLevels.FIVE}>{t(`${texts}.title`)}</Title>}
    <Box testId="assistanceImSection">
      <BoxContent style={styles.apart}>
        <View style={styles.row}>
          <Icon name={IconName.TEVRIN} size={IconSize.SMALL} />
          <Title level={TitleLevels.FIVE} style={styles.name}>
            {t(`${texts}.subTitle`)}
          </Title>
        </View>
        <Text>
          {t(`${texts}.description`)}
          <Text typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD}>{t(`${texts}.descriptionBold`)}</Text>
        </Text>
        <Button
          testId="startDiscussion"
          variant={isPrimary ? ButtonVariant.CONVERSION : ButtonVariant.PRIMARY}
          onClick={() => handleClickGoToChat()}
        >
          {t(`${texts}.button`)}
        </Button>
      </BoxContent>
    </Box>
  </View>
);

/**
 * The name takes the width that the icon leaves, so a long one wraps inside the row.
 */
const styles = StyleSheet.create({
  apart: { gap: SpacerSize.THREE },
  row: { flexDirection: 'row', alignItems: 'center', gap: SpacerSize.THREE },
  name: { flex: 1 },
});
