import { observer } from 'mobx-react-lite';
import { Fragment } from 'react';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { CurrencyPeriod, format } from '@/core/utils/money';
import { Divider, Tag, Text } from '@/design/editions/orderTracking';

import { OrderFrame } from '../components/frames';
import { Block, Hint, Row, Wide } from '../components/pieces';
import { Amount, Explained, PriceLines } from '../components/PriceLines';
import { Refunds } from '../components/Refunds';
import { PromotionType } from '../enums';
import { formatDate } from '../formats';
import type { OrderDetails } from '../models/OrderDetails';
import { textsAt } from '../wording.fr';

const text = textsAt('screens.payment-detail');

const { MONTH } = CurrencyPeriod;
const refundKinds = [
  PromotionType.REFUND_OFFER,
  PromotionType.REFUND_MAKER,
  PromotionType.REFUND_PORTABILITY,
  PromotionType.DISCOUNT_ON_INVOICE,
];

export const Credit = observer(function Credit({ order }: { order: OrderDetails }) {
  const { hasCredit, isError, montantTotalCredit, nbrEcheances, montantMensualite } = order.fundingCredit;
  if (!hasCredit) return null;
  const failure = <ErrorNotification title={text('credit.error')} onRetry={() => order.refresh()} />;
  if (isError) return failure;
  return (
    <Block title={text('credit.title')}>
      <Amount label={text('credit.total')} amount={montantTotalCredit ?? undefined} />
      {nbrEcheances == null || montantMensualite == null ? (
        failure
      ) : (
        <Amount
          label={text('credit.instalments', { count: String(nbrEcheances) })}
          amount={montantMensualite}
          period={MONTH}
        />
      )}
    </Block>
  );
});

function Monthly({ offers, edpFunding }: OrderDetails['paymentsDetails']['monthly']) {
  const charged = offers.filter(({ principal, options }) => principal.length > 0 || options.length > 0);
  if (charged.length === 0 && !edpFunding) return null;
  return (
    <Block title={text('monthly')}>
      {charged.map(({ principal, options }, place) => (
        <Fragment key={place}>
          {principal.map((plan, index) => (
            <Explained key={index} {...plan} period={MONTH} />
          ))}
          <PriceLines lines={options} period={MONTH} />
        </Fragment>
      ))}
      {!!edpFunding && <Hint>{text('instalments', { amount: format(edpFunding) })}</Hint>}
    </Block>
  );
}

const History = ({ events }: { events: OrderDetails['paymentsHistory'] }) =>
  events.length > 0 && (
    <Block title={text('history.title')}>
      {events.map(({ statut, date, montant, color, iconName, operationsCaisse }, place) => (
        <Row key={place}>
          <Wide>
            <Text>
              {[montant != null && format(montant), operationsCaisse?.[0]?.modePaiement?.libelle]
                .filter(Boolean)
                .join(' · ')}
            </Text>
            <Hint>{formatDate(date)}</Hint>
          </Wide>
          {!!statut && (
            <Tag small variant={color} iconName={iconName}>
              {text(`history.${statut}`) || statut}
            </Tag>
          )}
        </Row>
      ))}
    </Block>
  );

const PaymentDetail = observer(function PaymentDetail({ order }: { order: OrderDetails }) {
  const { atOrder, firstInvoice, monthly } = order.paymentsDetails;
  const { terminals, delivery, total } = atOrder;
  const others = [...atOrder.others, ...delivery];
  return (
    <>
      <Block title={text('at-order')}>
        {terminals.map((terminal, place) => (
          <Explained key={place} {...terminal} />
        ))}
        <PriceLines lines={others} />
        {total !== undefined && (
          <>
            {terminals.length + others.length > 0 && <Divider />}
            <Amount look="total" label={text('total')} amount={total} />
          </>
        )}
      </Block>
      <Credit order={order} />
      {firstInvoice.length > 0 && (
        <Block title={text('first-invoice')}>
          <PriceLines lines={firstInvoice} />
        </Block>
      )}
      <Monthly {...monthly} />
      <Refunds {...order.getOdrAndRecovery(refundKinds)} />
      <History events={order.paymentsHistory} />
    </>
  );
});

export const PaymentDetailScreen = () => (
  <OrderFrame page="Details_paiement" withCredit shows={['evenementsFacturables']} content={PaymentDetail} />
);
