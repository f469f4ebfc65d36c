import { runInAction } from 'mobx';
import { useEffect, useState } from 'react';

import { useStores } from '@/core/stores';
import { productTourHelper } from '@/core/utils/quickAccess';
import { useFlag } from '@/screenHelpers/config/useFlag';

/** Opens the tour once, for somebody who has discounts for several lines. */
export function useSolvantaProductTour() {
  const { homeStore } = useStores();
  const { isSolvantaProductTourEnabled } = useFlag('ENABLE_SOLVANTA_PRODUCT_TOUR');
  const [isProductTourOpen, setOpen] = useState(false);
  const isSolvanta = !!homeStore.totalBenefitsSolvanta && isSolvantaProductTourEnabled;

  // The discounts and the toggle come in either order.
  useEffect(() => {
    if (!isSolvanta) return;
    runInAction(() => {
      productTourHelper(homeStore.productTourStatus, setOpen, () => (homeStore.productTourStatus = true));
      homeStore.hideProductTourShopUntilNextLaunchStatus = true;
    });
  }, [homeStore, isSolvanta]);

  function handleCloseProductTour(): void {
    setOpen(false);
    homeStore.productTourShopStatus = false;
  }

  return { isSolvanta, isProductTourOpen, handleCloseProductTour };
}
