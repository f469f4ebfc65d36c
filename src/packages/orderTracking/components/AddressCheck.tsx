import { observer } from 'mobx-react-lite';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { IconName, Text } from '@/design/editions/orderTracking';
import { useVisit } from '@/packages/kit';

import { ActActions, BasketActions } from '../enums';
import { useToasts } from '../hooks/useToasts';
import { textsAt } from '../wording.fr';
import { AddressSheet } from './AddressForm';
import type { OrderOffer } from './contexts';
import { Action, Block, Fact } from './pieces';

const text = textsAt('components.address-check');

/** The parcel waits until the customer confirms its address, or gives another. */
export const AddressCheck = observer(function AddressCheck({ order, offer: { returns } }: OrderOffer) {
  const { showError, showSuccess } = useToasts();
  const basket = returns.hideAddressBlock ? undefined : returns.checkAddressReturnBasket;
  const read = () => basket?.fetchAftersSaleActs({ refresh: true });
  useVisit(read, basket);
  if (!basket) return null;

  const confirm = async () => {
    const { error, ignored } = await basket.finalizeReturnBasket();
    if (ignored) return;
    if (error) return showError();
    returns.setHideAddressBlock(true);
    showSuccess(text('done'));
    await order.refresh();
  };

  return (
    <Block title={text('title')}>
      <Text>{text('text')}</Text>
      {basket.reading.hasFailed && <ErrorNotification onRetry={read} />}
      <Fact iconName={IconName.HOME} title={text('address')} content={basket.getCurrentDeliveryAddress()} />
      {basket.hasAction(BasketActions.FINALIZE_MODIFICATION) && (
        <Action isBusy={basket.operation.isBusy} disabled={basket.reading.isLoading} onClick={confirm}>
          {text('confirm')}
        </Action>
      )}
      {basket.hasAction(ActActions.MODIFY_DELIVERY_ADDRESS) && (
        <AddressSheet
          basket={basket}
          isOpen={returns.showAddressModal}
          setOpen={(isOpen) => returns.setShowAddressModal(isOpen)}
        />
      )}
    </Block>
  );
});
