/*
 * Lets the customer tick elements of an offer to send back, give a reason and a wished action for
 * each, and submit the request. The selection is kept in the offer store: ReturnChoice finds its
 * entry there by id and changes it through manageElementsToReturn, and Exchange reads the same
 * list to decide whether the request is complete. Eligibility is loaded first and fills the cards.
 * A request that went through leads on to the returns of the offer.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';

import { LoadSwitch } from '@/components/screen/LoadSwitch';
import { sendingButton } from '@/components/sendings/sendingButton';
import { SendingNotice } from '@/components/sendings/SendingNotice';
import { wentThrough } from '@/core/gateway/wentThrough';
import { AlertState, Checkbox, Text } from '@/design/editions/orderTracking';
import { useIsThere, useResolverNavigate, useVisit } from '@/packages/kit';

import { Choices } from '../components/Choices';
import type { OrderOffer } from '../components/contexts';
import { OfferFrame, OrderDetailScreenSkeleton } from '../components/frames';
import { Action, Block, Heading, Notice } from '../components/pieces';
import { useFollowing } from '../hooks/useFollowing';
import type { OfferStore } from '../models/OfferStore';
import { mapActTypeToLabel } from '../models/viewModels';
import type { ElementToReturn, EligibleElement } from '../types';
import { textsAt } from '../wording.fr';

const text = textsAt('screens.exchange');

const ReturnChoice = observer(function ReturnChoice({
  element,
  offer,
}: {
  element: EligibleElement;
  offer: OfferStore;
}) {
  const { id, libelle, motifsApresVente } = element;
  // No entry in the store means that the element is not ticked; there is no separate flag to keep
  // in step.
  const chosen = offer.elementsToReturn.find((candidate) => candidate.id === id);
  // Serves the first tick as well as later changes, so a caller passes everything that is to be
  // kept: a tick passes nothing but the id, and a change of action spreads the entry chosen so
  // far.
  const choose = (choice: ElementToReturn) => offer.manageElementsToReturn('ADD_ITEM', { id, ...choice });
  // Reasons without a label are dropped, since the label is both the text shown and the value
  // stored.
  const reasons = motifsApresVente?.flatMap((reason) => reason.libelle || []) ?? [];
  // Looks a reason up by its label; if two shared one, the actions of the first would be offered.
  // An unknown reason gives an empty list.
  const actionsOf = (reason?: string | null) =>
    motifsApresVente
      ?.find((candidate) => candidate.libelle === reason)
      ?.actionsApresVente?.flatMap(({ action }) => action || []) ?? [];

  // A new reason replaces the action too, as the old one may not exist under it. With one action
  // on offer it is filled in at once and the element is complete; with two it becomes undefined
  // and the customer has to pick.
  function chooseReason(motifDeclare: string): void {
    const actions = actionsOf(motifDeclare);
    choose({ motifDeclare, actionSouhaitee: actions.length === 1 ? actions[0] : undefined });
  }

  return (
    <Block>
      <Checkbox
        label={libelle}
        checked={!!chosen}
        onChange={() => (chosen ? offer.manageElementsToReturn('REMOVE_ITEM', chosen) : choose({}))}
      />
      {chosen && (
        <Choices
          label={text('reason')}
          options={reasons.map((value) => ({ value, label: value }))}
          chosen={chosen.motifDeclare}
          onChoose={chooseReason}
        />
      )}
      {!!chosen?.motifDeclare && (
        <Choices
          label={text('action')}
          options={actionsOf(chosen.motifDeclare).map((value) => ({
            value,
            label: mapActTypeToLabel(value),
          }))}
          chosen={chosen.actionSouhaitee}
          onChoose={(actionSouhaitee) => choose({ ...chosen, actionSouhaitee })}
        />
      )}
    </Block>
  );
});

const Exchange = observer(function Exchange({ order, offer }: OrderOffer) {
  const navigate = useResolverNavigate();
  const follow = useFollowing(order);
  const isThere = useIsThere();
  const read = () => offer.fetchAfterSalesActionsEligibility();
  useEffect(() => offer.startExchange(), [offer]);
  useVisit(read);

  async function submit(): Promise<void> {
    const result = await offer.exchangeElements(follow('request'));
    // The last argument lets wentThrough look at whether the exchange is still open. Presence is
    // asked after the wait, because the customer may have left meanwhile and must not be pulled to
    // another page.
    if (!(await wentThrough(offer.exchange, result, () => offer.isExchangeOpen)) || !isThere()) return;
    // Replacing the entry keeps the submitted form out of the way back.
    navigate({ name: 'OfferReturn', params: { orderId: order.id, offerId: offer.id }, replace: true });
  }

  const { elementsToReturn: chosen, exchange } = offer;
  // The length test is needed because every() is true for an empty list. With two elements ticked
  // and one action missing, the request stays incomplete.
  const isComplete = chosen.length > 0 && chosen.every(({ actionSouhaitee }) => actionSouhaitee);
  return (
    <LoadSwitch
      entry={offer.afterSalesActionsEligibility}
      onRetry={read}
      errorTitle={text('error')}
      skeleton={<OrderDetailScreenSkeleton />}
      empty={<Notice alert={AlertState.INFO} title={text('empty')} />}
    >
      <Heading>{text('title')}</Heading>
      <Text>{text('text')}</Text>
      {offer.afterSaleElements.map((element) => (
        <ReturnChoice key={element.id} element={element} offer={offer} />
      ))}
      <SendingNotice sending={exchange} />
      <Action
        {...sendingButton(exchange, text('submit'))}
        disabled={!isComplete || exchange.isChecking}
        onClick={submit}
      />
    </LoadSwitch>
  );
});

export const ExchangeScreen = () => (
  <OfferFrame page="Retractation" shows={['apresVente']} content={Exchange} />
);
