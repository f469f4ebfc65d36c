import { navigate } from '@/navigation/navigate';
import { BottomTapScreens } from '@/navigation/routeNames';

import { tourScreensConfigShop } from './slides';
import { Tour } from './Tour';
import type { ProductTourProps } from './Tour';

/** Introduces the shop, and ends there. */
export function ProductTourShop(props: ProductTourProps) {
  function openShop() {
    navigate(BottomTapScreens.HOME_SHOP_NAVIGATOR);
    props.onClose();
  }

  return (
    <Tour
      {...props}
      slides={tourScreensConfigShop}
      texts="common.solvantaHomeScreen.productTourShop.modal"
      onEnd={openShop}
    />
  );
}
