/*
 * Shows the returns of an offer as cards, either all of them or the one named by the route.
 * Returns does the reading and handles loading, failure and emptiness, and leaves the cards to a
 * function given as its child. The list makes each card open its detail page; the detail page
 * filters the same models by id. Both pages thus rest on the same data in the offer store.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';

import { LoadSwitch } from '@/components/screen/LoadSwitch';
import { IconName } from '@/design/editions/orderTracking';
import { useOauth, useResolverNavigate, useResolverParams, useVisit } from '@/packages/kit';

import { useOrderOfferContext } from '../components/contexts';
import type { OrderOffer } from '../components/contexts';
import { OrderDetailScreenSkeleton } from '../components/frames';
import { ReturnsFrame } from '../components/OfferReturnModals';
import { Block, Message } from '../components/pieces';
import { ReturnCard } from '../components/ReturnCard';
import type { NoteViewModel } from '../models/viewModels';
import { textsAt } from '../wording.fr';

const text = textsAt('screens.returns');

/** The offer's baskets, then its notes, read again at each visit. */
const Returns = observer(function Returns({
  children,
}: {
  children: (models: NoteViewModel[]) => ReactNode[];
}) {
  const { offer } = useOrderOfferContext();
  const { isCDC: isCdc } = useOauth().user;
  // Shared by the visit and the retry button, so that both make the same request.
  const read = () => offer.getAfterSaleDetails(true);
  useVisit(read);

  // The cards are built before the switch because emptiness is judged by them and not by the
  // models. An id in the route that matches no return therefore gives the empty message, even if
  // the offer has other returns.
  const cards = children([
    ...offer.getAfterSaleBasketViewModel({ isCdc }),
    ...offer.getAfterSaleNotesViewModel(),
  ]);
  const { afterSaleDetails } = offer;
  return (
    <LoadSwitch
      hasFailed={afterSaleDetails.hasFailed}
      isLoading={!afterSaleDetails.isLoaded}
      isEmpty={cards.length === 0}
      onRetry={read}
      errorTitle={text('error')}
      skeleton={<OrderDetailScreenSkeleton />}
      empty={
        <Block>
          <Message iconName={IconName.PARCEL} title={text('empty')} />
        </Block>
      }
    >
      {cards}
    </LoadSwitch>
  );
});

function OfferReturn({ order, offer }: OrderOffer) {
  const navigate = useResolverNavigate();
  // Passes the id and not the model, since the detail page finds the return again in its own
  // reading.
  const open = (offerReturn: string) =>
    navigate({ name: 'OfferReturnDetails', params: { orderId: order.id, offerId: offer.id, offerReturn } });
  return (
    <Returns>
      {(models) =>
        models.map((model) => <ReturnCard key={model.id} model={model} onOpen={() => open(model.id)} />)
      }
    </Returns>
  );
}

/** The route names the return by its id, so that its card follows what is done to it. Without one, all are shown. */
function OfferReturnDetail() {
  const id = useResolverParams()?.offerReturn;
  // With returns A and B and a route naming B, one card remains. The cards get no onOpen here, as
  // their detail is already on show.
  return (
    <Returns>
      {(models) =>
        models
          .filter((model) => !id || model.id === id)
          .map((model) => <ReturnCard key={model.id} model={model} />)
      }
    </Returns>
  );
}

export const OfferReturnScreen = () => <ReturnsFrame page="Retours" content={OfferReturn} />;

export const OfferReturnDetailScreen = () => (
  <ReturnsFrame page="Details_retour" content={OfferReturnDetail} />
);
