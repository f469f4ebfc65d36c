import { observer } from 'mobx-react-lite';

import { useStores } from '@/core/stores';

import { tourScreensConfig } from './slides';
import { Tour } from './Tour';
import type { ProductTourProps } from './Tour';

/** Introduces the discounts for several lines. */
export const ProductTour = observer(function ProductTour(props: ProductTourProps) {
  return (
    <Tour
      {...props}
      slides={tourScreensConfig}
      texts="common.solvantaHomeScreen.productTour.modal"
      name={useStores().homeStore.getName()}
      onEnd={props.onClose}
    />
  );
});
