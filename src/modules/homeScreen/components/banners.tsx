import { observer } from 'mobx-react-lite';

import { homeElementsPage } from '@/core/tags/homePage';
import { SpacerSize } from '@/design/app';
import { InteractionStudio, keyBanner } from '@/modules/banners';
import { useFlag } from '@/screenHelpers/config/useFlag';

import { KeptPlace } from './KeptPlace';

/** What the home screen's placements share, for the banner of this key. */
const placed = (key: keyBanner) => ({
  bannerKey: key,
  cacheKey: key,
  pageParams: homeElementsPage,
  traceErrorScreenName: 'HomeScreen',
});

export const BannerAboveLines = observer(function BannerAboveLines() {
  const { isHomeBannerBelowConsumptionEnabled: flag } = useFlag('ENABLE_HOME_BANNER_BELOW_CONSUMPTION');
  if (!flag) return null;
  return (
    <InteractionStudio
      {...placed(keyBanner.MY_LINES_SECTION_BANNER)}
      interactionEndPoint="home_banner_below_consumption_interaction_path"
      analyticsName="App_home_haut"
      flag={flag}
      place={(banner, isBeingDrawn) => (
        <KeptPlace name="banner" isAwaited={isBeingDrawn}>
          {banner}
        </KeptPlace>
      )}
      disabledPadding
      edges={['bottom']}
      spacerSize={SpacerSize.FIVE}
    />
  );
});

export const BottomBanner = observer(function BottomBanner() {
  const { isDistantHomeBannerEnabled: flag } = useFlag('ENABLE_DISTANT_HOME_BANNER');
  if (!flag) return null;
  return (
    <InteractionStudio
      {...placed(keyBanner.HOME_BANNER)}
      interactionEndPoint="home_banner_interaction_path"
      analyticsName="App_home_bas"
      flag={flag}
      isHomeCustomizedBanner
    />
  );
});
