import { observer } from 'mobx-react-lite';

import type { Order } from '@/core/gateway/Order';
import { Alert, StatusState } from '@/design/app';

import type { PAYMENT_STATUS } from '../constants';
import { t } from '../wording.fr';

const texts = 'modules.invoices.payment.news';

/** Stands above a pay button for as long as the last payment doesn't show, or may stand. */
export const PaymentNotice = observer(function PaymentNotice({
  order,
}: {
  order: Order<PAYMENT_STATUS, number>;
}) {
  if (order.isAccepted && order.isChecking)
    return (
      <Alert status={StatusState.SUCCESS} title={t(`${texts}.booking`)} description={t(`${texts}.where`)} />
    );
  if (order.mayStand)
    return (
      <Alert
        status={StatusState.WARNING}
        title={t(`${texts}.unanswered`)}
        description={t(`${texts}.ifPaid`)}
      />
    );
  return null;
});
