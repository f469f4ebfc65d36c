/*
 * Shows the current line's offer on three screens that share two bodies, PriceDetails and
 * PackageDetails. ModalPriceScreen lets the customer switch between them: the chosen segment is
 * held in its state and drives the tag, the highlighted item and the body. The two other screens
 * show one body each and have no segment.
 */
import { useState } from 'react';

import { TypeLine } from '@/core/enums';
import { SegmentControl, SegmentControlItem } from '@/design/app';
import { useRouteParams } from '@/navigation/useRouteParams';
import { usePageTag } from '@/screenHelpers/tags/usePageTag';

import { EnumPricePackage } from '../routeNames';
import { LineDetailScreen } from './LineDetailScreen';
import { PackageDetails } from './PackageDetails';
import { PriceDetails } from './PriceDetails';
import { t } from './wording.fr';

const { SEGMENT_PRICE, SEGMENT_PACKAGE } = EnumPricePackage;

const text = (name: string) => t(`modules.myLines.modalDetailsPackage.${name}`);

/** Effects run from the inside out, so this tag follows the segment's own, and later clicks belong to it. */
function usePriceScreenTracking(segment: EnumPricePackage): void {
  // Whatever is not the price counts as the package, as in the choice of the body below.
  const parcours = segment === SEGMENT_PRICE ? 'Detail_tarifs' : 'Detail_forfait';
  usePageTag({ page: 'Offre_details_mon_forfait', parcours, univers: 'Offre' }, 'focus', [segment]);
}

/** The current line's offer in two segments: its price, and what it includes. */
export function ModalPriceScreen() {
  // Without parameters the screen starts on the price, under the mobile title.
  const { activeIndex = SEGMENT_PRICE, typeLine } = useRouteParams<'ModalPriceScreen'>() ?? {};
  // The parameter only sets where the screen starts; after that the segment changes by the
  // customer's presses alone.
  const [segment, setSegment] = useState(activeIndex);
  usePriceScreenTracking(segment);

  return (
    <LineDetailScreen title={text(typeLine === TypeLine.FIXE ? 'titleModalKubo' : 'titleModalMobile')}>
      <SegmentControl marginless activeIndex={segment}>
        <SegmentControlItem active={segment === SEGMENT_PRICE} onClick={() => setSegment(SEGMENT_PRICE)}>
          {text('segmentDetailPrice')}
        </SegmentControlItem>
        <SegmentControlItem active={segment === SEGMENT_PACKAGE} onClick={() => setSegment(SEGMENT_PACKAGE)}>
          {text('segmentDetailPackage')}
        </SegmentControlItem>
      </SegmentControl>
      {segment === SEGMENT_PRICE ? <PriceDetails /> : <PackageDetails />}
    </LineDetailScreen>
  );
}

export const DetailedPriceScreen = () => (
  <LineDetailScreen title={text('segmentDetailPrice')}>
    <PriceDetails />
  </LineDetailScreen>
);

export const DetailedMobilePackageScreen = () => (
  <LineDetailScreen title={text('titleModalMobile')}>
    <PackageDetails />
  </LineDetailScreen>
);
