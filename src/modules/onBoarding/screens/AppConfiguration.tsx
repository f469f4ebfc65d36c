/*
 * Welcomes the customer to the first launch with a logo, two centred texts and one button that
 * opens the stepper, keeping no state of its own.
 */
import { StyleSheet, View } from 'react-native';

import { CenteredComponent } from '@/components/layout/CenteredComponent';
import { Logo } from '@/components/Logo';
import { getColorStyle, SpacerSize, Text, Title } from '@/design/app';
import { navigate } from '@/navigation/navigate';

import { ScreenName } from '../ScreenName';
import { t } from '../steps/wording.fr';

export function AppConfiguration() {
  return (
    <CenteredComponent
      id="onBoardingHome"
      shouldDisplayButton
      buttonTitle={t('modules.onBoarding.screens.home.button')}
      onClick={() => navigate(ScreenName.STEPPER_SCREEN)}
    >
      <View style={styles.column}>
        <View style={styles.logo}>
          <Logo size={90} />
        </View>
        <Title level="TWO" typo="has-text-centered">
          {t('modules.onBoarding.screens.home.title')}
        </Title>
        <Text level="ONE" typo="has-text-centered">
          {t('modules.onBoarding.screens.home.subtitle')}
        </Text>
      </View>
    </CenteredComponent>
  );
}

/**
 * The column stretches its children, so without `alignSelf` the coloured tile would fill the whole
 * width. The padding adds 20 on each side of the logo, 40 in all across the tile.
 */
const styles = StyleSheet.create({
  column: { gap: SpacerSize.FOUR },
  logo: { alignSelf: 'center', padding: 20, borderRadius: 32, backgroundColor: getColorStyle('MAIN') },
});
