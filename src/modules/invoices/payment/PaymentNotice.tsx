import { Alert, StatusState } from '@/design/app';

import { t } from '../wording.fr';
import type { PaymentState } from './Payments';

const texts = 'modules.invoices.payment.news';

/** Stands above what is to be paid for as long as the last payment doesn't show, or may stand. */
export function PaymentNotice({ isAccepted, mayStand }: Pick<PaymentState, 'isAccepted' | 'mayStand'>) {
  if (!mayStand) return null;
  return isAccepted ? (
    <Alert
      isSpoken
      status={StatusState.SUCCESS}
      title={t(`${texts}.booking`)}
      description={t(`${texts}.where`)}
    />
  ) : (
    <Alert
      isSpoken
      status={StatusState.WARNING}
      title={t(`${texts}.unanswered`)}
      description={t(`${texts}.ifPaid`)}
    />
  );
}
