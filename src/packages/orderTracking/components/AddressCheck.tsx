/*
 * Asks the customer to confirm or change the delivery address of the return basket that needs it.
 * The basket is read on a visit and again on retry, and the actions it allows decide whether
 * confirming and changing are offered. Confirming finalizes the basket and reports the outcome in
 * a toast; changing goes through the address sheet, whose open state lives on the offer.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { sendingButton } from '@/components/sendings/sendingButton';
import { StoreStatus } from '@/core/StoreStatus';
import { IconName, Text } from '@/design/editions/orderTracking';
import { useVisit } from '@/packages/kit';

import { ActActions, BasketActions } from '../enums';
import { addressLines } from '../formats';
import { useFollowing } from '../hooks/useFollowing';
import { useToasts } from '../hooks/useToasts';
import { textsAt } from '../wording.fr';
import { AddressSheet, awaitedAddress } from './AddressForm';
import type { OrderOffer } from './contexts';
import { Action, Block, Fact } from './pieces';

const text = textsAt('components.address-check');

/** The parcel waits until the customer confirms its address, or gives another. */
export const AddressCheck = observer(function AddressCheck({ order, offer }: OrderOffer) {
  const { showEnd, showSuccess } = useToasts();
  const follow = useFollowing(order);
  // A hidden block counts as having no basket: the read then does nothing and the component
  // renders null, though the hooks still run in the same order.
  const basket = offer.hideAddressBlock ? undefined : offer.checkAddressReturnBasket;
  const read = () => basket?.fetchAftersSaleActs({ refresh: true });
  useVisit(read, basket);
  // A later visit doesn't open with an empty form.
  useEffect(() => () => offer.setShowAddressModal(false), [offer]);
  if (!basket) return null;

  const confirm = async () => {
    // Only an accepted outcome gets the success toast; every other one is handed to showEnd as it
    // is.
    const { outcome } = await basket.finalizeReturnBasket(follow('address'));
    if (outcome === 'accepted') showSuccess(text('done'));
    else showEnd(outcome);
  };

  // While a change of address is awaited, its notice stands in for the basket's own address, which
  // may still be the old one.
  return (
    <Block title={text('title')}>
      <Text>{text('text')}</Text>
      {basket.storeStatus === StoreStatus.ERROR && <ErrorNotification onRetry={read} />}
      <Fact
        iconName={IconName.HOME}
        title={text('address')}
        content={awaitedAddress(basket) ?? addressLines(basket.currentDelivery?.adresseLivraison)}
      />
      {basket.hasAction(BasketActions.FINALIZE_MODIFICATION) && (
        <Action
          {...sendingButton(basket.sending, text('confirm'))}
          disabled={
            basket.storeStatus === StoreStatus.LOADING || basket.sending.isChecking || basket.isMoving
          }
          onClick={confirm}
        />
      )}
      {basket.hasAction(ActActions.MODIFY_DELIVERY_ADDRESS) && (
        <AddressSheet
          basket={basket}
          order={order}
          isOpen={offer.showAddressModal}
          setOpen={(isOpen) => offer.setShowAddressModal(isOpen)}
        />
      )}
    </Block>
  );
});
