/*
 * Draws the offer of a boost as a box that opens the first boost screen when it is pressed. The
 * caller supplies the volume and duration as finished texts and the remaining count as a number;
 * the wording then places them in its sentences.
 */
import { StyleSheet } from 'react-native';

import {
  Box,
  BoxContent,
  SpacerSize,
  Sticker,
  TesseraColor,
  Text,
  TextLevels,
  TypographyBold,
  VariantState,
  View,
} from '@/design/app';
import { ScreenName } from '@/modules/myLinesNew';
import { navigate } from '@/navigation/navigate';

import { t } from './wording.fr';

const texts = 'modules.myLinesNew.boostData.entryCard';

interface BoostProps {
  availableBoostData: string;
  boostDataDuration: string;
  availableBoostRemaining: number;
}

/** Leads to the start of a boost. */
export function BoostDataCardConsumption({ availableBoostRemaining, ...boost }: BoostProps) {
  return (
    <Box
      shadowless
      backgroundColor={TesseraColor.INFO_FADE}
      onClick={() => navigate(ScreenName.BOOST_DATA_FIRST_SCREEN)}
    >
      <BoxContent style={styles.content}>
        <Sticker small variant={VariantState.INFO} label={t(`${texts}.tag`)} />
        <View>
          <Text level={TextLevels.TWO} typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD}>
            {t(`${texts}.content`, boost)}
          </Text>
          <Text level={TextLevels.THREE}>
            {t(`${texts}.boostAvailable`, { boosts: String(availableBoostRemaining) })}
          </Text>
        </View>
      </BoxContent>
    </Box>
  );
}

const styles = StyleSheet.create({
  content: { gap: SpacerSize.TWO },
});
