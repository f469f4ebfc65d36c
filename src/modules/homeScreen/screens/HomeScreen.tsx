import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { AdjustEventValue } from '@/core/config/tables/adjust';
import { useAdjustEvent } from '@/screenHelpers/tags/useAdjustEvent';
import { useFlag } from '@/screenHelpers/config/useFlag';
import { useInaAppNotifTargeting } from '@/screenHelpers/customer/useInaAppNotifTargeting';
import { useRatingPopin } from '@/screenHelpers/prompts/useRatingPopin';

import { AfterFirstFrame } from '../components/AfterFirstFrame';
import { DeconnectionModal } from '../modals/DeconnectionModal';
import { ShareMyScreenWithCdc } from '../modals/ShareMyScreenWithCdc';
import { RatingModal } from '../rating/RatingModal';
import { ProductTour } from '../tours/ProductTour';
import { useSolvantaProductTour } from '../tours/useSolvantaProductTour';
import { useBannersAfterLink } from '../useBannersAfterLink';
import { useFirstLineAgain } from '../useFirstLineAgain';
import { useTrackingHome } from '../useTrackingHome';
import { HomeFrame } from './HomeFrame';
import { HomeList } from './HomeList';

/** What a customer sees first: their lines, what needs their attention, and what they save. */
export const HomeScreen = observer(function HomeScreen() {
  const [isReviewShown, setReviewShown] = useState(false);
  useRatingPopin(isReviewShown, setReviewShown);
  const { isSolvanta, isProductTourOpen, handleCloseProductTour } = useSolvantaProductTour();
  const { isFarnelEnabled } = useFlag('ENABLE_FARNEL');
  // Nothing on this screen opens either of the two.
  const [isModalOpen, setModalOpen] = useState(false);
  const SessionModal = isFarnelEnabled ? ShareMyScreenWithCdc : DeconnectionModal;
  useFirstLineAgain();
  useTrackingHome();
  useBannersAfterLink();
  useInaAppNotifTargeting();
  useAdjustEvent(AdjustEventValue.home);

  return (
    <HomeFrame>
      <AfterFirstFrame>
        {isSolvanta && <ProductTour openModal={isProductTourOpen} onClose={handleCloseProductTour} />}
        <SessionModal isOpen={isModalOpen} handleClose={() => setModalOpen(false)} />
        <RatingModal />
      </AfterFirstFrame>
      <HomeList />
    </HomeFrame>
  );
});
