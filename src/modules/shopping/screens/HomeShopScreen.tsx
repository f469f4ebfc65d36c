/*
 * Draws the shop as a header, banners, options and accessories in one scrolling screen, and
 * reports the visit to the page tags and to Adjust. What the stores know of the account, fibre and
 * renewal goes through the shopping rules and ends up in the tag's variant. The same screen serves
 * as a tab or as a page with a bar, which changes the header, the title key and the space at the
 * top.
 */
import { observer } from 'mobx-react-lite';

import { useInView } from '@/components/inView/InViewProvider';
import { Screen } from '@/components/screen/Screen';
import { AdjustEventValue } from '@/core/config/tables/adjust';
import { TypeLines } from '@/core/enums';
import { useStores } from '@/core/stores';
import { Spacer, SpacerSize } from '@/design/app';
import { useScrollTop } from '@/screenHelpers/screen/useScrollTop';
import { useAdjustEvent } from '@/screenHelpers/tags/useAdjustEvent';
import { usePageTag } from '@/screenHelpers/tags/usePageTag';

import { AccessoryShop } from '../accessories/AccessoryShop';
import { Banners } from '../banners/Banners';
import { HeaderShopScreen } from '../components/HeaderShopScreen';
import { OptionsShop } from '../options/OptionsShop';
import { getTargettedItem } from '../rules';
import { t } from '../wording.fr';

function useShopPage() {
  const { myLinesStore, shoppingStore } = useStores();
  // Without an account type the customer counts as mobile. For a convergent account that can have
  // fibre, the variant begins with typeClient=convergent_eligibleFTTH_.
  const { targets } = getTargettedItem([
    shoppingStore.accountType ?? TypeLines.MOBILE,
    shoppingStore.getStringEligFtth(),
    myLinesStore.equipment.isEligibleToRenewal ? 'eligMobilRenewal' : 'nonEligMobilRenewal',
  ]);
  return {
    page: 'Liste_parcours_boutique',
    pageCategorie: 'Information',
    parcours: 'Hub',
    univers: 'Boutique_en_ligne',
    pageVariante: `typeClient=${targets.join('_')}`,
  };
}

/** Each section loads, fails and hides by itself. */
const ShoppingNewScreen = () => (
  <>
    <HeaderShopScreen />
    <Banners />
    <OptionsShop />
    <AccessoryShop />
  </>
);

export const HomeShopScreen = observer(function HomeShopScreen({ isInTab }: { isInTab?: boolean }) {
  const { checkAllInView } = useInView();
  const scrollView = useScrollTop();
  usePageTag(useShopPage(), 'focus');
  useAdjustEvent(AdjustEventValue.shopping);

  // The check also runs when the content changes size, because a section that loads late moves
  // those below it without any scrolling.
  return (
    <Screen
      header={isInTab ? 'tab' : 'bar'}
      title={t(isInTab ? 'myNewStore' : 'myStore')}
      padded={false}
      scroll={{
        ref: scrollView,
        onScroll: checkAllInView,
        onContentSizeChange: checkAllInView,
        scrollEventThrottle: 16,
      }}
    >
      {!isInTab && <Spacer size={SpacerSize.FIVE} />}
      <ShoppingNewScreen />
      <Spacer size={SpacerSize.FOUR} />
    </Screen>
  );
});
