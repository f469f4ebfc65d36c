/*
 * Explains how a boost works in three rows, each an icon beside a title and a subtitle, and closes
 * with a notice of how many boosts remain and how many the plan includes. The counts come straight
 * from the lines store, while volume and duration come as texts from useBoostTexts. Both are read
 * while the observer renders, so the card follows the store.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { useStores } from '@/core/stores';
import {
  Alert,
  Box,
  BoxContent,
  Icon,
  IconColor,
  IconName,
  IconSize,
  SpacerSize,
  StatusState,
  TesseraColor,
  Text,
  TextLevels,
  Title,
  TitleLevels,
  TypographyBold,
  View,
} from '@/design/app';

import { useBoostTexts } from './useBoostTexts';
import { t } from './wording.fr';

const texts = 'modules.myLinesNew.boostData.welcome';

/**
 * Each name is a key of the wording under howItWorks, where it needs both a title and a subtitle.
 * It also serves as the React key, so it has to be unique. The constant assertion keeps the names
 * as literals instead of widening them to string.
 */
const rows = [
  ['content1', IconName.SUN_EURO],
  ['content2', IconName.CALENDAR],
  ['content3', IconName.AT_GLOBE],
] as const;

interface SectionProps {
  title: string;
  subtitle: string;
  iconName: IconName;
}

export function AboutBoostDataSection({ title, subtitle, iconName }: SectionProps) {
  return (
    <View style={styles.row}>
      <View backgroundColor={TesseraColor.INFO_FADE} style={styles.badge}>
        <Icon name={iconName} size={IconSize.SMALL} color={IconColor.MAIN} />
      </View>
      <View flexable>
        <Text typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD}>{title}</Text>
        <Text level={TextLevels.TWO}>{subtitle}</Text>
      </View>
    </View>
  );
}

/** Explains the boost of the current line, and how many are left. */
export const BoostDataWelcomeCard = observer(function BoostDataWelcomeCard() {
  const { availableBoostRemaining, includedBoostNumber } = useStores().myLinesStore;
  // The same pair of texts goes to every row, and a sentence uses the placeholders it has: the
  // title of content3 has none.
  const boost = useBoostTexts();
  return (
    <Box>
      <BoxContent style={styles.content}>
        <Title level={TitleLevels.FIVE}>{t(`${texts}.howItWorks.title`)}</Title>
        {rows.map(([name, iconName]) => (
          <AboutBoostDataSection
            key={name}
            iconName={iconName}
            title={t(`${texts}.howItWorks.${name}.title`, boost)}
            subtitle={t(`${texts}.howItWorks.${name}.subtitle`, boost)}
          />
        ))}
        <Alert
          status={StatusState.INFO}
          iconName={IconName.INFOS_CIRCLE}
          title={t(`${texts}.welcomeAlert.title`, { remainingBoost: String(availableBoostRemaining) })}
          description={t(`${texts}.welcomeAlert.content`, {
            includedBoostNumber: String(includedBoostNumber),
          })}
        />
      </BoxContent>
    </Box>
  );
});

/**
 * Aligning a row to its top keeps the icon beside the title when the subtitle wraps.
 */
const styles = StyleSheet.create({
  content: { gap: SpacerSize.FOUR },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: SpacerSize.THREE },
  badge: { width: 38, height: 38, borderRadius: 8, alignItems: 'center', justifyContent: 'center' },
});
