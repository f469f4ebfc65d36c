import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { homePage } from '@/core/tags/homePage';
import { nerioBackground, Section, SpacerSize, TesseraColor } from '@/design/app';
import { InteractionStudio, keyBanner, useInteractionStudio } from '@/modules/banners';
import { useFlag } from '@/screenHelpers/useFlag';

import { AddingPackage } from './AddingPackage';
import { MyDiscounts } from './MyDiscounts';

const place = 'home_convergent_banner_interaction_path';
const name = 'App_home_convergent';
const key = keyBanner.CONVERGENT_BANNER;

/** What a holder saves and could save, unless the operator has a banner for this place. */
export const BoxDiscounts = observer(function BoxDiscounts({ isHome }: { isHome: boolean }) {
  const { isConvergentBannerEnabled: flag } = useFlag('ENABLE_CONVERGENT_IS_BANNER');
  const { isBannerToDisplay } = useInteractionStudio(place, name, 'Home', flag, key, homePage);
  if (flag && isBannerToDisplay) {
    return (
      <InteractionStudio
        interactionEndPoint={place}
        analyticsName={name}
        traceErrorScreenName="HomeScreen"
        bannerKey={key}
        cacheKey={key}
        flag={flag}
        pageParams={homePage}
      />
    );
  }
  return (
    <Section backgroundColor={TesseraColor.MAIN} backgroundSrc={nerioBackground} style={styles.block}>
      {isHome && <MyDiscounts />}
      <AddingPackage />
    </Section>
  );
});

const styles = StyleSheet.create({ block: { gap: SpacerSize.FOUR, marginTop: SpacerSize.THREE } });
