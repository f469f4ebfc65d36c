import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { LoadSwitch } from '@/components/screen/LoadSwitch';
import { format } from '@/core/utils/money';
import { AlertState, IconName, InfoBlockStatus, Text } from '@/design/editions/orderTracking';
import { useResolverParams, useVisit } from '@/packages/kit';

import { Choices } from '../components/Choices';
import { OrderFrame } from '../components/frames';
import { Action, Block, Entry, Hint, Message, Notice } from '../components/pieces';
import { Amount } from '../components/PriceLines';
import { useContractDocuments } from '../hooks/useDownload';
import { useOrderNavigation } from '../hooks/useOrderNavigation';
import { usePageTag } from '../hooks/usePageTag';
import { usePaymentApi } from '../hooks/usePaymentApi';
import type { OrderDetails } from '../models/OrderDetails';
import { textsAt } from '../wording.fr';
import { Credit } from './PaymentDetailScreen';

const text = textsAt('screens.pay');

function LastAttempt() {
  const { status, code = '' } = useResolverParams() ?? {};
  if (!status) return null;
  const isCancelled = status === 'ANNULE';
  const key = isCancelled ? 'cancelled' : 'refused';
  return (
    <Notice
      alert={isCancelled ? AlertState.WARNING : AlertState.ERROR}
      title={text(`${key}.title`)}
      description={text(`${key}.text`, { code })}
    />
  );
}

const PaymentMethods = observer(function PaymentMethods({ order }: { order: OrderDetails }) {
  const { payment } = order;
  const { pay, isBusy, hasFailed, isUnsettled } = usePaymentApi(order);
  const [picked, setPicked] = useState<string>();
  useVisit(() => payment.load());

  const modes = payment.modes.value ?? [];
  const mode = picked ?? (modes.includes('CB') ? 'CB' : modes[0]);
  const { amount, shouldBePayed } = payment;
  const isLoading = payment.modes.isLoading || payment.initial.isLoading;
  const payLabel = amount ? text('pay-amount', { amount: format(amount) }) : text('pay');
  const firstLabel = shouldBePayed ? payLabel : text('finish');
  return (
    <LoadSwitch
      hasFailed={payment.hasFailed}
      isLoading
      isEmpty={payment.modes.value === undefined}
      onRetry={() => payment.load()}
      errorTitle={text('modes-error')}
    >
      {shouldBePayed ? (
        <>
          {amount !== undefined && <Amount look="total" label={text('amount')} amount={amount} />}
          {modes.length > 0 && (
            <Choices
              label={text('mode')}
              options={modes.map((value) => ({ value, label: text(`modes.${value}`) || value }))}
              chosen={mode}
              onChoose={setPicked}
            />
          )}
          <Hint>{text('secure')}</Hint>
        </>
      ) : (
        <Text>{text('nothing')}</Text>
      )}
      {hasFailed && (
        <Notice alert={AlertState.ERROR} title={text('ticket.title')} description={text('ticket.text')} />
      )}
      {isUnsettled && (
        <Notice
          alert={AlertState.WARNING}
          title={text('unsettled.title')}
          description={text('unsettled.text')}
        />
      )}
      <Action isBusy={isBusy} disabled={isLoading || payment.initial.hasFailed} onClick={() => pay(mode)}>
        {hasFailed ? text('retry') : firstLabel}
      </Action>
    </LoadSwitch>
  );
});

const PayMyOrder = observer(function PayMyOrder({ order }: { order: OrderDetails }) {
  const { toOrder } = useOrderNavigation();
  const { download, isBusy } = useContractDocuments(order.id);
  usePageTag('Paiement_commande', true, {
    parcours: 'Paiement',
    panier: { idCommande: order.id, canalVente: order.saleChannelTag },
  });

  if (!order.hasPendingPayment) {
    return (
      <Block>
        <Message status={InfoBlockStatus.SUCCESS} title={text('not-due')}>
          <Action onClick={() => toOrder(order.id)}>{text('to-order')}</Action>
        </Message>
      </Block>
    );
  }
  return (
    <>
      <LastAttempt />
      <Block title={text('title', { id: order.id })}>
        <Entry
          iconName={IconName.FILE_PDF}
          label={text('summary')}
          hint={text('summary-hint')}
          isBusy={isBusy}
          onClick={() => void download()}
        />
        <PaymentMethods order={order} />
      </Block>
      <Credit order={order} />
    </>
  );
});

export const PayMyOrderScreen = () => <OrderFrame withCredit content={PayMyOrder} />;
