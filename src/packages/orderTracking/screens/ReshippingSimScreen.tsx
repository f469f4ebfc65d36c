import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { sendingButton } from '@/components/sendings/sendingButton';
import { SendingNotice } from '@/components/sendings/SendingNotice';
import { StoreStatus } from '@/core/StoreStatus';
import { AlertState, IconName, Text } from '@/design/editions/orderTracking';
import { useResolverBack, useVisit } from '@/packages/kit';

import { AddressSheet, awaitedAddress } from '../components/AddressForm';
import type { OrderOffer } from '../components/contexts';
import { ReturnsFrame } from '../components/OfferReturnModals';
import { DeliveryRows, ParcelContent } from '../components/Parcel';
import { Action, Block, Message, Notice } from '../components/pieces';
import { ActActions, BasketActions } from '../enums';
import { useFollowing } from '../hooks/useFollowing';
import { useOfferReturn } from '../hooks/useOfferReturn';
import type { OrderDetails } from '../models/OrderDetails';
import type { ReturnsBasketStore } from '../models/ReturnsBasketStore';
import { getDeliveryRows } from '../rules/offers';
import { textsAt } from '../wording.fr';

const text = textsAt('screens.sim');

type Result = 'validated' | 'cancelled';

interface SimBasketProps {
  basket: ReturnsBasketStore;
  order: OrderDetails;
  onEnd: (result: Result) => void;
}

const SimBasket = observer(function SimBasket({ basket, order, onEnd }: SimBasketProps) {
  const { cancelBasket, validateBasket } = useOfferReturn();
  const { sending } = basket;
  const [isEditing, setEditing] = useState(false);
  const read = () => basket.fetchAftersSaleActs({ refresh: true });
  useVisit(read, basket);

  const model = { returnsBasketStore: basket };
  const awaited = awaitedAddress(basket);
  return (
    <>
      {basket.storeStatus === StoreStatus.ERROR && (
        <ErrorNotification title={text('basket-error')} onRetry={read} />
      )}
      <Notice isSpoken alert={AlertState.INFO} title={text('check')} />
      <ParcelContent items={basket.package} />
      <Block title={text('delivery')}>
        {awaited ? <Text>{awaited}</Text> : <DeliveryRows rows={getDeliveryRows(basket.currentDelivery)} />}
        {basket.hasAction(ActActions.MODIFY_DELIVERY_ADDRESS) && (
          <AddressSheet basket={basket} order={order} isOpen={isEditing} setOpen={setEditing} />
        )}
      </Block>
      {basket.hasAction(BasketActions.FINALIZE_MODIFICATION) && (
        <Action
          {...sendingButton(sending, text('validate'))}
          disabled={basket.storeStatus === StoreStatus.LOADING || sending.isChecking || basket.isMoving}
          onClick={validateBasket(model, 'reship', () => onEnd('validated'))}
        />
      )}
      {basket.hasCancelAction && (
        <Action
          outlined
          disabled={sending.isBusy || sending.isChecking}
          onClick={cancelBasket(model, () => onEnd('cancelled'))}
        >
          {text('cancel')}
        </Action>
      )}
    </>
  );
});

/** A request that was begun is taken up again; a new one is opened by a press, never by the visit alone. */
const ReshippingSim = observer(function ReshippingSim({ order, offer }: OrderOffer) {
  const [back] = useResolverBack();
  const follow = useFollowing(order);
  const [result, setResult] = useState<Result>();
  const { simOrder, reshippingBasket: basket } = offer;
  useEffect(() => simOrder.dismiss(), [simOrder]);

  if (basket && !result) return <SimBasket basket={basket} order={order} onEnd={setResult} />;
  if (result || !offer.canOrderNewSim) {
    const known = offer.hasOrderedSim ? 'validated' : 'unavailable';
    return (
      <Block>
        <Message iconName={IconName.SIM_CARD} title={text(result ?? known)}>
          <Action onClick={back}>{text('back')}</Action>
        </Message>
      </Block>
    );
  }

  return (
    <Block>
      <Message iconName={IconName.SIM_CARD} title={text('title')} text={text('text')}>
        <SendingNotice sending={simOrder} />
        <Action
          {...sendingButton(simOrder, text('order'))}
          onClick={() => offer.orderNewSim(follow('sim'))}
        />
      </Message>
    </Block>
  );
});

export const ReshippingSimScreen = () => (
  <ReturnsFrame page="Reexpedition_sim" shows={['apresVente']} content={ReshippingSim} />
);
