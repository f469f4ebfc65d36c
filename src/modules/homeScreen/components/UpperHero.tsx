import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { ScreenTitle } from '@/components/headers/ScreenTitle';
import { useStores } from '@/core/stores';
import { capitalizeEachFirstLetterAndMinimize } from '@/core/utils/texts';
import { getColorStyle, Hero, Spacer, SpacerSize, Text, TitleLevels, TypographyBold } from '@/design/app';
import type { ImageSource } from '@/design/components/BackgroundImage';
import { useTextScale } from '@/design/helpers/useTextScale';
import { useProfileRights } from '@/screenHelpers/customer/useProfileRights';

import { UpperIcon } from './UpperIcon';
import { t } from './wording.fr';

const picture = require('@/assets/backgrounds/hero-home.webp') as ImageSource;

/** Both lines keep clear of the sun. */
const wordsWidth = 200;

/** Greets the customer, under the bell. */
export const UpperHero = observer(function UpperHero() {
  const name = capitalizeEachFirstLetterAndMinimize(useStores().homeStore.getName());
  const { isRestricted } = useProfileRights();
  const maxWidth = wordsWidth * useTextScale();
  return (
    <Hero backgroundSrc={picture} style={styles.hero}>
      <UpperIcon />
      <Spacer size={SpacerSize.FIVE} />
      <ScreenTitle inverted level={TitleLevels.TWO} style={styles.title}>
        {t('common.solvantaHomeScreen.hero.title', { name }).trim()}
      </ScreenTitle>
      <Spacer size={SpacerSize.ONE} />
      <Text inverted numberOfLines={2} typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD} style={{ maxWidth }}>
        {t(`common.solvantaHomeScreen.hero.${isRestricted ? 'subtitleRestricted' : 'subtitle'}`)}
      </Text>
    </Hero>
  );
});

const styles = StyleSheet.create({
  // With the block's own padding, this is the margin of the page. The colour stands until the picture is there.
  hero: { minHeight: 180, paddingHorizontal: 9, backgroundColor: getColorStyle('MAIN'), overflow: 'hidden' },
  title: { maxWidth: '75%' },
});
