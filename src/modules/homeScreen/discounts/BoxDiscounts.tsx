import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { useStores } from '@/core/stores';
import { homePage } from '@/core/tags/homePage';
import { nerioBackground, Section, SpacerSize, TesseraColor, View } from '@/design/app';
import { InteractionStudio, keyBanner, useInteractionStudio } from '@/modules/banners';
import { useFlag } from '@/screenHelpers/config/useFlag';

import { KeptPlace } from '../components/KeptPlace';
import { AddingPackage } from './AddingPackage';
import { AddingPackageSkeleton } from './AddingPackageSkeleton';
import { MyDiscounts } from './MyDiscounts';

const place = 'home_convergent_banner_interaction_path';
const name = 'App_home_convergent';
const key = keyBanner.CONVERGENT_BANNER;

/** What a holder saves and could save, unless the operator has a banner for this place. */
export const BoxDiscounts = observer(function BoxDiscounts({ isHome }: { isHome: boolean }) {
  const { homeStore } = useStores();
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
      <KeptPlace
        name={isHome ? 'discounts' : 'addingPackage'}
        isAwaited={!homeStore.isFetchSimulateImpactPu}
        placeholder={<AddingPackageSkeleton fills />}
      >
        <View style={styles.cards}>
          {isHome && <MyDiscounts />}
          <AddingPackage />
        </View>
      </KeptPlace>
    </Section>
  );
});

const styles = StyleSheet.create({ block: { marginTop: SpacerSize.THREE }, cards: { gap: SpacerSize.FOUR } });
