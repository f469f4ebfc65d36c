import { observer } from 'mobx-react-lite';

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

function Monthly({ mobile, box }: OrderDetails['paymentsDetails']['monthly']) {
  const plans = [box, mobile].filter(({ principal, options }) => principal || options.length > 0);
  const funded = mobile.edpFunding?.montantTotal;
  if (plans.length === 0 && !funded) return null;
  return (
    <Block title={text('monthly')}>
      {plans.flatMap(({ principal, options }, place) => [
        principal && <Explained key={`plan-${place}`} {...principal} period={MONTH} />,
        <PriceLines key={`options-${place}`} lines={options} period={MONTH} />,
      ])}
      {!!funded && <Hint>{text('instalments', { amount: format(funded) })}</Hint>}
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
  const { terminal, sim, esim, accessories, commissioning, delivery, total } = atOrder;
  const others = [...sim, ...esim, ...accessories, ...commissioning, ...delivery];
  const invoiced = Object.values(firstInvoice).flat();
  return (
    <>
      <Block title={text('at-order')}>
        {terminal && <Explained {...terminal} />}
        <PriceLines lines={others} />
        {total !== undefined && (
          <>
            {(terminal || others.length > 0) && <Divider />}
            <Amount look="total" label={text('total')} amount={total} />
          </>
        )}
      </Block>
      <Credit order={order} />
      {invoiced.length > 0 && (
        <Block title={text('first-invoice')}>
          <PriceLines lines={invoiced} />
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
