import { useRef, useState } from 'react';

import { InfoBlockStatus } from '@/design/editions/orderTracking';
import { useResolverNavigate } from '@/packages/kit';

import { useModalContext, useOrderOfferContext } from '../components/contexts';
import type { Outcome } from '../documents/gateway';
import { ReturnReasonType } from '../enums';
import { getTrackingId } from '../models/viewModels';
import type { BasketViewModel } from '../models/viewModels';
import { t } from '../wording.fr';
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
  const { showError } = useToasts();
  const navigate = useResolverNavigate();
  // A view model's store is built anew at each render, so it can't tell of a request under way.
  const isSending = useRef(false);
  const [isBusy, setBusy] = useState(false);

  function showErrorToast(): void {
    closeModal();
    showError();
  }

  async function run(send: () => Promise<Outcome>, successModal: string, onDone?: () => void): Promise<void> {
    if (isSending.current) return;
    isSending.current = true;
    setBusy(true);
    const { error } = await send();
    isSending.current = false;
    setBusy(false);
    if (error) return showErrorToast();
    openModal(textsOf(successModal));
    onDone?.();
    await offer.returns.getAfterSaleDetails(true);
  }

  const cancelBasket =
    ({ returnsBasketStore: store }: Basket, onDone?: () => void) =>
    () =>
      openModal({
        ...textsOf('cancel-modal'),
        status: InfoBlockStatus.WARNING,
        validateCTA: t('hooks.useOfferReturn.cancel-modal.cta'),
        onValidate: () =>
          run(() => store.cancelReturnBasket({ orderId: order.id }), 'cancel-success-modal', onDone),
      });

  const validateBasket =
    ({ returnsBasketStore: store }: Basket, mode?: string, onDone?: () => void) =>
    () =>
      void (mode === 'reship'
        ? run(store.finalizeReturnBasket, 'finalize-success-modal', onDone)
        : run(() => store.retractReturnBasket({ orderId: order.id }), 'retract-success-modal', onDone));

  const takeBackBasket =
    ({ reason }: BasketViewModel) =>
    () =>
      navigate({ name: journeys[reason] ?? '', params: { orderId: order.id, offerId: offer.id } });

  return { cancelBasket, validateBasket, takeBackBasket, showErrorToast, isBusy };
}

/** The offer's notes, and for those with a parcel the logistics request that follows it. */
export function useFichesAV() {
  const fichesAV = useOrderOfferContext().offer.returns.afterSale.fichesApresVente ?? [];
  const idsUrlTrackingPackage = fichesAV
    .map((note) => ({ id: note.id, idUrlTrackingPackage: getTrackingId(note) }))
    .filter(({ idUrlTrackingPackage }) => idUrlTrackingPackage);
  return { fichesAV, idsUrlTrackingPackage };
}
