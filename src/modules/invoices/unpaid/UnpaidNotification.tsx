import { formatAmount } from '@/core/utils/money';
import { Alert, IconName, Link, StatusState, Text } from '@/design/app';
import { navigate } from '@/navigation/navigate';
import { UnpaidType } from '@/packages/invoices';
import type { UnpaidParams } from '@/packages/invoices';

import { InvoiceRoutes } from '../routeNames';
import { t } from '../wording.fr';
import { undisputedOf } from './debts';

interface UnpaidNotificationProps {
  unpaidParams: UnpaidParams;
  /** It stands on the screen that its link would lead to. */
  isUnpaidList?: boolean;
}

const texts = 'modules.invoices.unpaidInvoice.notification';

function noticeOf(debt: UnpaidParams) {
  const { unpaidType, amount } = debt;
  const { unpaid, dispute, moratory } = amount;
  switch (unpaidType) {
    case UnpaidType.UNPAID:
      return {
        status: StatusState.WARNING,
        title: t(`${texts}.titleUnpaidInvoice`, { amount: formatAmount(unpaid) }),
        linkTestId: 'unpaidInvoiceNotificationLink',
      };
    case UnpaidType.PARTIAL_DISPUTE:
      return {
        status: StatusState.INFO,
        title: t(`${texts}.titleDisputeInvoice`, {
          amount: formatAmount(unpaid),
          dispute: formatAmount(dispute),
        }),
        content: t(`${texts}.contentDisputeInvoice`, { amount: formatAmount(undisputedOf(debt)) }),
        linkTestId: 'disputeInvoiceNotificationLink',
      };
    case UnpaidType.MORATORY:
      return {
        status: StatusState.WARNING,
        title: t(`${texts}.titleMoratoryInvoice`),
        content: t(`${texts}.contentMoratoryInvoice`, { amount: formatAmount(moratory) }),
        linkTestId: 'moratoryInvoiceNotificationLink',
      };
    default:
      return undefined;
  }
}

/** What one billing account owes: a plain debt, a partly disputed one, or one that is paid back in instalments. */
export function UnpaidNotification({ unpaidParams, isUnpaidList = false }: UnpaidNotificationProps) {
  const notice = noticeOf(unpaidParams);
  if (!notice) return null;
  const hasLink = !isUnpaidList && !!unpaidParams.payments?.length;
  const open = () => navigate(InvoiceRoutes.UNPAID_INVOICES_SCREEN, { unpaidParams });
  return (
    <Alert
      status={notice.status}
      iconName={IconName.ALERT}
      title={notice.title}
      description={
        <>
          {!!notice.content && <Text>{notice.content}</Text>}
          {hasLink && (
            <Link onClick={open} testId={notice.linkTestId}>
              {t(`${texts}.link`)}
            </Link>
          )}
        </>
      }
    />
  );
}
