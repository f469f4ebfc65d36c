/*
 * Draws the offer page of the current line: a skeleton while the lines load or the price is
 * awaited, then one section with a banner and the offer, and another about the line. The line's
 * kind selects the title and the page name from one table. As an observer, the component redraws
 * when what it reads in the stores changes, so another line can be chosen while the screen stays
 * mounted.
 */
import { observer } from 'mobx-react-lite';

import { CustomSection } from '@/components/layout/CustomSection';
import { Screen } from '@/components/screen/Screen';
import { useInView } from '@/components/inView/InViewProvider';
import { drawSections } from '@/components/layout/sections';
import { TypeLine } from '@/core/enums';
import type { LineKind } from '@/core/enums';
import { useStores } from '@/core/stores';
import { getTypeLineForTracking } from '@/core/wording/lineTypeWords';
import { TesseraColor } from '@/design/app';
import { InteractionStudio, keyBanner } from '@/modules/banners';
import { useFlag } from '@/screenHelpers/config/useFlag';
import { useScrollTop } from '@/screenHelpers/screen/useScrollTop';
import { usePageTag } from '@/screenHelpers/tags/usePageTag';

import { cardStyles } from '../components/cardStyles';
import { OfferSkeleton } from '../components/OfferSkeleton';
import { useLineDetails } from '../useLineDetails';
import { t } from '../wording.fr';
import { lineSections, offerSections } from './offerSections';

interface KindOfOffer {
  /**
   * The last part of a wording key, not the text itself: 'kubo' leads to
   * `modules.myLines.offer.title.kubo`.
   */
  title: string;
  page: string;
}

/**
 * Also serves `NONE`, so a line without a kind still has a title and a page name.
 */
const mobileOffer: KindOfOffer = { title: 'mobile', page: 'Offre_mon_forfait_mobile' };

/**
 * The `Record` type demands an entry for each `LineKind`, so the lookup in the component needs no
 * fallback, and a new kind has to be added here.
 */
const offers: Record<LineKind, KindOfOffer> = {
  [TypeLine.MOBILE]: mobileOffer,
  [TypeLine.FIXE]: { title: 'kubo', page: 'Offre_mon_forfait_fai' },
  [TypeLine.CLE4G]: { title: 'key4G', page: 'Offre_mon_forfait_cle_4g' },
  [TypeLine.CLE5G]: { title: 'key4G', page: mobileOffer.page },
  [TypeLine.KUBO4G]: { title: 'box4G5G', page: 'Offre_mon_forfait_4g_box' },
  [TypeLine.KUBO5G]: { title: 'box4G5G', page: 'Offre_mon_forfait_5g_box' },
  [TypeLine.MOBILE_DATA_FIXE]: mobileOffer,
  [TypeLine.NONE]: mobileOffer,
};

/**
 * Shared by the page tag and the banner, so both report the same page.
 */
const pageParamsOf = (typeLine: LineKind, page: string) => ({
  page,
  pageCategorie: 'Information',
  pageVariante: `[typeLigne=${getTypeLineForTracking(typeLine)}]`,
  parcours: 'Forfait_hub',
  univers: 'Offre',
});

/** The offer of the line that the customer looks at. */
export const OfferScreen = observer(function OfferScreen() {
  // Asked for whatever the kind of line: for one that isn't mobile, both requests resolve to an
  // empty object without a query.
  useLineDetails(['packageChangeEligibility', 'calculateReconstructedData']);
  const stores = useStores();
  const { checkAllInView } = useInView();
  const { isOfferBannerAboveTitleEnabled } = useFlag('ENABLE_OFFER_BANNER_ABOVE_TITLE');
  // Two separate conditions, since the lines may be there while the price is still to come.
  const { currentContract, isLoading, isPriceAwaited } = stores.myLinesStore;
  const { id, isMobile, typeLine } = currentContract;
  const { page, title } = offers[typeLine];
  const scrollView = useScrollTop([id]);

  // The id is among the dependencies because changing line doesn't leave the screen, and the new
  // line counts as a page of its own.
  usePageTag(pageParamsOf(typeLine, page), 'focus', [isMobile, id]);

  return (
    <Screen
      header="page"
      title={t(`modules.myLines.offer.title.${title}`)}
      scroll={{ ref: scrollView, onLayout: checkAllInView }}
      padded={false}
    >
      {isLoading || isPriceAwaited ? (
        <OfferSkeleton />
      ) : (
        <>
          <CustomSection
            backgroundColor={TesseraColor.NEUTRAL_FADE}
            paddingless={['TOP']}
            style={cardStyles.apart}
          >
            <InteractionStudio
              interactionEndPoint="offer_banner_above_title_interaction_path"
              analyticsName="App_forfait_haut"
              traceErrorScreenName="HomeScreen"
              pageParams={pageParamsOf(typeLine, page)}
              bannerKey={keyBanner.OFFER_BANNER}
              cacheKey={keyBanner.OFFER_BANNER}
              flag={isOfferBannerAboveTitleEnabled && isMobile}
              disabledPadding
            />
            {drawSections(offerSections, stores)}
          </CustomSection>
          <CustomSection
            backgroundColor={TesseraColor.NEUTRAL_FADE}
            paddingless={['TOP']}
            style={cardStyles.apart}
          >
            {drawSections(lineSections, stores)}
          </CustomSection>
        </>
      )}
    </Screen>
  );
});
