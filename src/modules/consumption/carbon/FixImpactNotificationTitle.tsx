/*
 * Draws the card with a line's grams of CO2e since a start date, for boxes and mobile lines alike.
 * It holds no state: its link asks the parent to open the dialog, and the parent also closes it.
 */
import { StyleSheet } from 'react-native';

import { DATE } from '@/core/utils/datePatterns';
import { formatDate } from '@/core/utils/dateTexts';
import { spaceThousands } from '@/core/utils/numbers';
import { Box, BoxContent, Icon, IconName, Link, SpacerSize, Text, TypographyBold, View } from '@/design/app';

import { t } from './wording.fr';

const texts = 'modules.consumption.impactCarbone.notification';

interface FixImpactNotificationTitleProps {
  /**
   * The date as the record gives it, not yet formatted, since the card formats it itself.
   */
  dateDebutConso: string;
  /**
   * A mobile line passes text and a box passes its record's value as it is, so it is made a string
   * before the thousands are spaced.
   */
  equivalentGrammeC02: number | string;
  setIsImpactCarboneModalActive: (isActive: boolean) => void;
}

/** A line's own footprint. */
export function FixImpactNotificationTitle(props: FixImpactNotificationTitleProps) {
  const date = formatDate(props.dateDebutConso, { format: DATE });
  return (
    <Box>
      <BoxContent style={styles.card}>
        <View style={styles.row}>
          <Icon name={IconName.CO2_EMISSION} size="small" />
          <Text typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD} style={styles.title}>
            {t(`${texts}.title`, { date })}
          </Text>
        </View>
        <Text typo={['has-text-centered', 'has-text-weight-semibold']} style={styles.figure}>
          {t(`${texts}.description`, { value: spaceThousands(String(props.equivalentGrammeC02)) })}
        </Text>
        <Link typo="has-text-centered" onClick={() => props.setIsImpactCarboneModalActive(true)}>
          {t(`${texts}.link`)}
        </Link>
      </BoxContent>
    </Box>
  );
}

/**
 * The title takes the width that the icon leaves, so a long one wraps inside the card.
 */
const styles = StyleSheet.create({
  card: { gap: SpacerSize.THREE },
  row: { flexDirection: 'row', alignItems: 'center', gap: SpacerSize.TWO },
  title: { flex: 1 },
  figure: { fontSize: 22, lineHeight: 30 },
});
