import { handOn } from '@/core/utils/handOn';

import { Offer } from './Offer';
import type { OfferOptions } from './Offer';

/** The visit and the returns speak through the offer: nobody needs to know which of them tells something. */
export function createOfferStore(options: OfferOptions) {
  const offer = new Offer(options);
  const withVisit = handOn(offer, offer.installation, [
    'appointmentClientInfoInput',
    'appointmentId',
    'appointmentInfo',
    'appointmentReference',
    'bookAppointmentRequestBody',
    'booking',
    'boxEligibility',
    'canModifyAppointment',
    'canRescheduleAppointment',
    'currentAppointment',
    'fetchClientInfoInput',
    'hasAppointment',
    'installPhoneNumber',
    'isAppointmentCanceled',
    'isBookedAt',
    'isBoxEligibilityOnError',
    'modifyTheAppointment',
    'requestedAppointment',
    't804OrderId',
    'takeAppointment',
  ]);
  return handOn(withVisit, offer.returns, [
    'afterSale',
    'afterSaleDetails',
    'afterSaleDetailsIsLoading',
    'afterSaleElements',
    'afterSalesActionsEligibility',
    'canOrderNewSim',
    'checkAddressReturnBasket',
    'elementsToReturn',
    'exchange',
    'exchangeElements',
    'fetchAfterSalesActionsEligibility',
    'getAfterSaleBasketViewModel',
    'getAfterSaleDetails',
    'getAfterSaleNotesViewModel',
    'hasConsultAfterSalesActionsEligibilityLink',
    'hasOrderedSim',
    'hideAddressBlock',
    'isCancellable',
    'isExchangeOpen',
    'isRetractedWhenDone',
    'manageElementsToReturn',
    'orderNewSim',
    'reshippingBasket',
    'setShowAddressModal',
    'shouldDisplayReturn',
    'showAddressModal',
    'simOrder',
    'startExchange',
  ]);
}

export type OfferStore = ReturnType<typeof createOfferStore>;
