import { observer } from 'mobx-react-lite';

import { useInView } from '@/components/inView/InViewProvider';
import { CustomSection } from '@/components/layout/CustomSection';
import { getConfigParameter } from '@/core/config/appConfig';
import { homeElementsPage } from '@/core/tags/homePage';
import { objectToString } from '@/core/utils/tags';
import { ScrollView, Spacer, SpacerSize, TesseraColor } from '@/design/app';
import { InteractionStudio, keyBanner } from '@/modules/banners';
import { AlertHomeError, HomeFrame, HomeNotices, UpperHero } from '@/modules/homeScreen';
import { useFlag } from '@/screenHelpers/config/useFlag';
import { usePageTag } from '@/screenHelpers/tags/usePageTag';

import { MyResignedLinesSection } from '../components/MyResignedLinesSection';
import { ResignatedSadSection } from '../components/ResignatedSadSection';

const page = {
  ...homeElementsPage,
  pageVariante: objectToString({ ligneActive: false, ligneResilie: true }),
};

/** The home of somebody whose contracts have all ended. */
export const CancelledCustomerHomeScreen = observer(function CancelledCustomerHomeScreen() {
  const { isCancelledCustomerHomeBanner } = useFlag('ENABLE_CANCELLED_CUSTOMER_HOME_BANNER');
  const { checkAllInView } = useInView();
  usePageTag(page, 'focus');

  return (
    <HomeFrame>
      <ScrollView
        id="homeScreenScrollView"
        bounce={!!getConfigParameter('scrollview_bounce')}
        onScroll={checkAllInView}
      >
        <UpperHero />
        <HomeNotices />
        <CustomSection backgroundColor={TesseraColor.NEUTRAL_FADE} paddingless={['VERTICAL']}>
          <AlertHomeError isAlertError={false} />
        </CustomSection>
        <ResignatedSadSection />
        {isCancelledCustomerHomeBanner && (
          <InteractionStudio
            interactionEndPoint="cancelled_customer_home_banner_interaction_path"
            analyticsName="App_home_cancelled_banner"
            traceErrorScreenName="CancelledCustomerHomeScreen"
            bannerKey={keyBanner.HOME_CANCELLED_CUSTOMERS_BANNER}
            cacheKey={keyBanner.HOME_CANCELLED_CUSTOMERS_BANNER}
            flag={isCancelledCustomerHomeBanner}
            edges={['top']}
            spacerSize={SpacerSize.TEN}
          />
        )}
        <MyResignedLinesSection />
        <Spacer size={SpacerSize.EIGHT} />
      </ScrollView>
    </HomeFrame>
  );
});
