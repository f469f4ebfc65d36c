import { observer } from 'mobx-react-lite';
import { useRef } from 'react';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { LoadSwitch } from '@/components/screen/LoadSwitch';
import { Screen } from '@/components/screen/Screen';
import { StoreStatus } from '@/core/StoreStatus';
import { format } from '@/core/utils/money';
import { IconName, InfoBlockStatus } from '@/design/editions/orderTracking';
import { useIsWebArea, useResolverParams, useTags, useVisit } from '@/packages/kit';
import { storage } from '@/platform/storage';
import { useHealing } from '@/screenHelpers/screen/useHealing';

import { Action, Block, Entry, Fact, Message } from '../components/pieces';
import { isAwaited } from '../documents/gateway';
import { getUrl } from '../externalUrls';
import { useOrderNavigation } from '../hooks/useOrderNavigation';
import { paymentCallback } from '../hooks/usePaymentApi';
import { useContexteOperateur } from '../hooks/useRead';
import type { OrderKey } from '../models/OrdersStore';
import { usePlatform } from '../platform';
import { useStores } from '../stores';
import { textsAt } from '../wording.fr';

const text = textsAt('screens.confirmation');

/** Reads the paid order, and tags the page once that has come. Returns the retry. */
function useConfirmation(orderId: string): () => Promise<void> {
  const { ordersStore, clientStore, payedOrderStore } = useStores();
  const { sendTags } = useTags({}, false);
  const isWebArea = useIsWebArea();
  const taggedOrder = useRef('');

  async function load(): Promise<void> {
    await Promise.all([
      clientStore.getInfos(ordersStore.personId),
      payedOrderStore.fetchPayedOrder({ orderId }),
    ]);
    if (payedOrderStore.id !== orderId || taggedOrder.current === orderId) return;
    taggedOrder.current = orderId;
    await payedOrderStore.getProductsWithDescriptions();
    const isFromShop = isWebArea && (await storage.getItem(paymentCallback.key)) !== paymentCallback.value;
    sendTags(payedOrderStore.tagInfos(isFromShop));
    if (isWebArea) await storage.removeItem(paymentCallback.key);
  }
  // Once the operator has booked the payment, the order is confirmed.
  const sending = ordersStore.findOrder({ orderId })?.payment.sending;
  useVisit(load, `${orderId} ${!!sending && isAwaited(sending)}`);
  // The name alone is missed: no notice says so.
  useHealing(clientStore.storeStatus === StoreStatus.ERROR, () => clientStore.getInfos(ordersStore.personId));
  return load;
}

const MultiLineBenefit = observer(function MultiLineBenefit({ personId }: { personId: string }) {
  const { openUrl } = usePlatform();
  const { entry, retry } = useContexteOperateur(personId);
  if (!entry.value?.some(({ type }) => type === 'MULTILIGNE'))
    return entry.hasFailed && <ErrorNotification title={text('benefit.error')} onRetry={retry} />;
  const title = text('benefit.link');
  return (
    <Block title={text('benefit.title')}>
      <Entry
        iconName={IconName.USERS_FAMILY}
        label={title}
        hint={text('benefit.text')}
        onClick={() => openUrl(getUrl('forfaits-mobiles-engagement') ?? '', { title })}
      />
    </Block>
  );
});

export const PaymentConfirmationScreen = observer(function PaymentConfirmationScreen() {
  const { orderId = '' } = useResolverParams<OrderKey>() ?? {};
  const { ordersStore, clientStore, payedOrderStore: paid } = useStores();
  const { toList } = useOrderNavigation();
  const retry = useConfirmation(orderId);

  const isKnown = paid.id === orderId;
  const amount = paid.payedOrder.paiementInitial?.montant;
  const email = paid.email || clientStore.mainEmail;
  const title = clientStore.firstName ? text('thanks-name', { name: clientStore.firstName }) : text('thanks');
  const pending = amount ? 'awaited' : 'registered';
  const state = paid.hasPaymentAction ? pending : 'confirmed';
  return (
    <Screen header="none" footer={<Action onClick={toList}>{text('to-list')}</Action>}>
      <Block>
        <Message
          status={InfoBlockStatus.SUCCESS}
          title={title}
          text={text(isKnown ? state : 'registered', { id: orderId })}
        />
      </Block>
      <LoadSwitch
        hasFailed={paid.storeStatus === StoreStatus.ERROR}
        isLoading
        isEmpty={!isKnown}
        onRetry={retry}
        errorTitle={text('error')}
      >
        <Block title={text('summary')}>
          {amount != null && (
            <Fact iconName={IconName.CREDIT_CARD} title={text('amount')} content={format(amount)} />
          )}
          {!!email && <Fact iconName={IconName.ENVELOPE} title={text('email')} content={email} />}
        </Block>
      </LoadSwitch>
      <MultiLineBenefit personId={ordersStore.personId} />
    </Screen>
  );
});
