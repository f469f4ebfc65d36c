import { Spacer, SpacerSize, Text, Title } from '@/design/app';

import { t } from '../wording.fr';

export function HeaderInterstitial() {
  return (
    <>
      <Title level="FIVE" typo="has-text-centered" testId="interstitialTitle">
        {t('modules.interstitial.title')}
      </Title>
      <Spacer size={SpacerSize.TWO} />
      <Text level="TWO" typo="has-text-centered" testId="interstitialSubtitle">
        {t('modules.interstitial.subtitle')}
      </Text>
    </>
  );
}
