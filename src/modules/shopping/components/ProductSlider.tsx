/*
 * Frames a catalogue selection and chooses what to show from the state of its entry: skeleton,
 * nothing, error or slides.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import type { Fetched } from '@/core/gateway/Fetched';
import { Slider } from '@/design/app';
import { useHealing } from '@/screenHelpers/screen/useHealing';

import { t } from '../wording.fr';
import { ShopSection } from './ShopSection';
import { ProductsSkeleton } from './skeletons';

interface ProductSliderProps {
  /**
   * Part of the wording keys, so each subject needs a title and an error text.
   */
  subject: 'options' | 'accessories';
  entry: Pick<Fetched<unknown[]>, 'hasFailed' | 'isLoading' | 'isPartial' | 'value'>;
  onRetry: () => unknown;
  /** The slides. */
  children: ReactNode;
}

/** A selection of the catalogue. It takes no room when it has nothing to offer, unless it failed as a whole. */
export const ProductSlider = observer(function ProductSlider(props: ProductSliderProps) {
  const { subject, entry, onRetry, children } = props;
  // Counts the entry's products, not the slides: OptionsShop passes a see-more card even when
  // there is no option.
  const hasProducts = !!entry.value?.length;
  // A hook, so it must run before the early return below.
  useHealing(entry.isPartial, onRetry);
  // After a failure, products still held in the entry are drawn under the error.
  if (!hasProducts && !entry.hasFailed) return entry.isLoading ? <ProductsSkeleton /> : null;
  return (
    <ShopSection title={t(`modules.shopping.${subject}.title`)}>
      {entry.hasFailed && !entry.isPartial && (
        <ErrorNotification title={t(`modules.shopping.${subject}.error`)} onRetry={onRetry} />
      )}
      {hasProducts && <Slider showNextSlide>{children}</Slider>}
    </ShopSection>
  );
});
