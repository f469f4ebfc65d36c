/*
 * Carries out what is decided about a return basket and tells how it ended. Each handler is made
 * in two steps: the first call binds the basket, the second is the press. Cancelling asks in a
 * modal before it sends, while validating sends at once; both then pass through `run`, which waits
 * for the outcome and shows a success modal or a toast. Taking a basket back only navigates.
 */
import type { SendingResult } from '@/core/gateway/Sending';
import { InfoBlockStatus } from '@/design/editions/orderTracking';
import { useResolverNavigate } from '@/packages/kit';

import { useModalContext, useOrderOfferContext } from '../components/contexts';
import { ReturnReasonType } from '../enums';
import type { ReturnsBasketStore } from '../models/ReturnsBasketStore';
import { getTrackingId } from '../models/viewModels';
import type { BasketViewModel } from '../models/viewModels';
import { t } from '../wording.fr';
import { useFollowing } from './useFollowing';
import { useToasts } from './useToasts';

type Basket = Pick<BasketViewModel, 'returnsBasketStore'>;

const textsOf = (modal: string) => ({
  message: t(`hooks.useOfferReturn.${modal}.title`),
  description: t(`hooks.useOfferReturn.${modal}.content`),
});

export const journeys: Record<string, string> = {
  [ReturnReasonType.RESHIPPING]: 'ReshippingSim',
  [ReturnReasonType.RETRACTATION]: 'Exchange',
};

/** What can be done to a basket, as press handlers. `onDone` is called after a success. */
export function useOfferReturn() {
  const { openModal, closeModal } = useModalContext();
  const { order, offer } = useOrderOfferContext();
  const { showEnd } = useToasts();
  const follow = useFollowing(order);
  const navigate = useResolverNavigate();

  // A cancellation starts from a modal that may still be open, so it is closed before the toast
  // appears.
  function showErrorToast(outcome: Parameters<typeof showEnd>[0]): void {
    closeModal();
    showEnd(outcome);
  }

  // The request is already under way here, since `sent` is the promise the store returned.
  // `onDone` runs after the success modal was opened, and not for any other outcome.
  async function run(
    { sending }: ReturnsBasketStore,
    sent: Promise<SendingResult<void>>,
    successModal: string,
    onDone?: () => void,
  ) {
    const { outcome } = await sent;
    // Another press has sent it.
    if (sending.isBusy) return;
    if (outcome !== 'accepted') return showErrorToast(outcome);
    openModal(textsOf(successModal));
    onDone?.();
  }

  const cancelBasket =
    ({ returnsBasketStore: store }: Basket, onDone?: () => void) =>
    () =>
      openModal({
        ...textsOf('cancel-modal'),
        status: InfoBlockStatus.WARNING,
        validateCTA: t('hooks.useOfferReturn.cancel-modal.cta'),
        onValidate: () =>
          run(store, store.cancelReturnBasket(order.id, follow('request')), 'cancel-success-modal', onDone),
      });

  // Only the mode 'reship' finalizes the basket. Another mode, or none, retracts it, which needs
  // the order id as well.
  const validateBasket =
    ({ returnsBasketStore: store }: Basket, mode?: string, onDone?: () => void) =>
    () =>
      void (mode === 'reship'
        ? run(store, store.finalizeReturnBasket(follow('sim')), 'finalize-success-modal', onDone)
        : run(
            store,
            store.retractReturnBasket(order.id, follow('request')),
            'retract-success-modal',
            onDone,
          ));

  const takeBackBasket =
    ({ reason }: BasketViewModel) =>
    () =>
      navigate({ name: journeys[reason] ?? '', params: { orderId: order.id, offerId: offer.id } });

  return { cancelBasket, validateBasket, takeBackBasket };
}

/** The offer's notes, and for those with a parcel the logistics request that follows it. */
export function useFichesAV() {
  const fichesAV = useOrderOfferContext().offer.afterSale.fichesApresVente ?? [];
  // Notes without a tracking id are left out, so this list can be shorter than `fichesAV`: match
  // the two by `id`, not by position.
  const idsUrlTrackingPackage = fichesAV
    .map((note) => ({ id: note.id, idUrlTrackingPackage: getTrackingId(note) }))
    .filter(({ idUrlTrackingPackage }) => idUrlTrackingPackage);
  return { fichesAV, idsUrlTrackingPackage };
}
