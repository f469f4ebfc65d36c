import { ScreenTitle } from '@/components/headers/ScreenTitle';
import { Spacer, SpacerSize, Text } from '@/design/app';

import { t } from '../wording.fr';

export function HeaderInterstitial() {
  return (
    <>
      <ScreenTitle level="FIVE" typo="has-text-centered" testId="interstitialTitle">
        {t('modules.interstitial.title')}
      </ScreenTitle>
      <Spacer size={SpacerSize.TWO} />
      <Text level="TWO" typo="has-text-centered" testId="interstitialSubtitle">
        {t('modules.interstitial.subtitle')}
      </Text>
    </>
  );
}
