import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { AlertState, IconName } from '@/design/editions/orderTracking';
import { useResolverBack, useVisit } from '@/packages/kit';

import { AddressSheet } from '../components/AddressForm';
import type { OrderOffer } from '../components/contexts';
import { ReturnsFrame } from '../components/OfferReturnModals';
import { DeliveryRows, ParcelContent } from '../components/Parcel';
import { Action, Block, Message, Notice } from '../components/pieces';
import { ActActions, BasketActions } from '../enums';
import { useOfferReturn } from '../hooks/useOfferReturn';
import type { ReturnsBasketStore } from '../models/ReturnsBasketStore';
import { getDeliveryRows } from '../rules/offers';
import { textsAt } from '../wording.fr';

const text = textsAt('screens.sim');

type Ending = 'validated' | 'cancelled';

const SimBasket = observer(function SimBasket({
  basket,
  onEnd,
}: {
  basket: ReturnsBasketStore;
  onEnd: (ending: Ending) => void;
}) {
  const { cancelBasket, validateBasket, isBusy } = useOfferReturn();
  const [isEditing, setEditing] = useState(false);
  const read = () => basket.fetchAftersSaleActs({ refresh: true });
  useVisit(read, basket);

  const model = { returnsBasketStore: basket };
  return (
    <>
      {basket.reading.hasFailed && <ErrorNotification title={text('basket-error')} onRetry={read} />}
      <Notice alert={AlertState.INFO} title={text('check')} />
      <ParcelContent items={basket.package} />
      <Block title={text('delivery')}>
        <DeliveryRows rows={getDeliveryRows(basket.currentDelivery)} />
        {basket.hasAction(ActActions.MODIFY_DELIVERY_ADDRESS) && (
          <AddressSheet basket={basket} isOpen={isEditing} setOpen={setEditing} />
        )}
      </Block>
      {basket.hasAction(BasketActions.FINALIZE_MODIFICATION) && (
        <Action
          isBusy={isBusy}
          disabled={basket.reading.isLoading}
          onClick={validateBasket(model, 'reship', () => onEnd('validated'))}
        >
          {text('validate')}
        </Action>
      )}
      {basket.hasCancelAction && (
        <Action outlined disabled={isBusy} onClick={cancelBasket(model, () => onEnd('cancelled'))}>
          {text('cancel')}
        </Action>
      )}
    </>
  );
});

/** A request that was begun is taken up again; a new one is opened by a press, never by the visit alone. */
const ReshippingSim = observer(function ReshippingSim({ offer: { returns } }: OrderOffer) {
  const [back] = useResolverBack();
  const [ordered, setOrdered] = useState<ReturnsBasketStore>();
  const [ending, setEnding] = useState<Ending>();
  const { simOrder } = returns;
  useEffect(() => simOrder.dismiss(), [simOrder]);

  const basket = ordered ?? returns.reshippingBasket;
  if (basket && !ending) return <SimBasket basket={basket} onEnd={setEnding} />;
  if (ending || !returns.canOrderNewSim) {
    return (
      <Block>
        <Message iconName={IconName.SIM_CARD} title={text(ending ?? 'unavailable')}>
          <Action onClick={back}>{text('back')}</Action>
        </Message>
      </Block>
    );
  }

  async function order(): Promise<void> {
    const { data } = await returns.orderNewSim();
    if (data) setOrdered(data);
  }

  return (
    <Block>
      <Message iconName={IconName.SIM_CARD} title={text('title')} text={text('text')}>
        {simOrder.hasFailed && <Notice alert={AlertState.ERROR} title={text('error')} />}
        <Action isBusy={simOrder.isBusy} onClick={order}>
          {text('order')}
        </Action>
      </Message>
    </Block>
  );
});

export const ReshippingSimScreen = () => <ReturnsFrame page="Reexpedition_sim" content={ReshippingSim} />;
